import type { Account } from '../../accounts';
import { given } from '../../envelopes';
import { group } from '../../samples/cast';
import type { Services } from '../../services';
import type { Verification } from '../../verification';
import { addEmail } from './email';
import { addInvoicing } from './invoicing';
import { addMembers } from './members';
import { addProfile } from './profile';
import { addQualifications } from './qualifications';
import { addRoles } from './roles';
import { addSecurity } from './security';

export function addAccount(services: Services, accounts: Account[], verification: Verification) {
  const { ucenter, ostrelAgw } = services;

  ucenter.get('/ifs/ostrel/app/client/v1/resource/getUserReskeyList', c => c.json(given(c.var.account.rights)));

  // A supplier works for the whole group.
  ostrelAgw.get('/api/quarn/v1/mobile/home/getMerridanOrgCode', c => {
    const { loginName, merridanOrgCode } = c.var.account;
    return c.json(given(loginName.startsWith('supplier') ? group.code : merridanOrgCode));
  });

  addEmail(services, accounts);
  addInvoicing(services);
  addMembers(services, accounts);
  addProfile(services, accounts);
  addQualifications(services);
  addRoles(services);
  addSecurity(services, accounts, verification);
}

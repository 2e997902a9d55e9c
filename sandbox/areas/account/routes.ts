import type { Account } from '../../accounts';
import { done } from '../../envelopes';
import type { Services } from '../../services';
import { addEmail } from './email';
import { addInvoicing } from './invoicing';
import { addProfile } from './profile';
import { addRoles } from './roles';

export function addAccount(services: Services, accounts: Account[]) {
  const { ucenter, ostrelAgw } = services;

  ucenter.get('/ifs/ostrel/app/client/v1/resource/getUserReskeyList', c => c.json(done(c.var.account.rights)));

  ostrelAgw.get('/api/quarn/v1/mobile/home/getMerridanOrgCode', c => c.json(done(c.var.account.merridanOrgCode)));

  addEmail(services, accounts);
  addInvoicing(services);
  addProfile(services, accounts);
  addRoles(services);
}

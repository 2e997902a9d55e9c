/*
 * Brings the account endpoints together and answers two short lookups itself. The same account
 * array goes to each part that searches or changes accounts, so an account closed in one is gone
 * for the others. Passing copies would break the checks for taken emails, nicknames and phone
 * numbers.
 */
import type { Account } from '../../accounts';
import { dataOnly } from '../../envelopes';
import { group } from '../../samples/companies';
import type { Services } from '../../services';
import type { Verification } from '../../verification';
import { addEmailRoutes } from './email';
import { addInvoicingRoutes } from './invoicing';
import { addMemberRoutes } from './members';
import { addProfileRoutes } from './profile';
import { addQualificationRoutes } from './qualifications';
import { addRoleRoutes } from './roles';
import { addSecurityRoutes } from './security';

export function addAccountRoutes(services: Services, accounts: Account[], verification: Verification) {
  const { ucenter, ostrelAgw } = services;

  ucenter.get('/ifs/ostrel/app/client/v1/resource/getUserReskeyList', c => c.json(dataOnly(c.var.account.rights)));

  // Suppliers get the code of the whole group, because they work for all of its companies.
  ostrelAgw.get('/api/quarn/v1/mobile/home/getMerridanOrgCode', c => {
    const { loginName, merridanOrgCode } = c.var.account;
    // The prefix covers both supplier and supplier2, so the codes in their sample records aren't
    // sent here. Buyers get the code of their own company.
    return c.json(dataOnly(loginName.startsWith('supplier') ? group.code : merridanOrgCode));
  });

  addEmailRoutes(services, accounts);
  addInvoicingRoutes(services);
  addMemberRoutes(services, accounts);
  addProfileRoutes(services, accounts);
  addQualificationRoutes(services);
  addRoleRoutes(services);
  addSecurityRoutes(services, accounts, verification);
}

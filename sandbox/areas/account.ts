/*
 * Answers three lookups about the current user straight from c.var.account, which has to be set
 * before these handlers run. The phone number goes out as both mobile and cellPhone.
 */
import { done } from '../envelopes';
import type { Services } from '../services';

export function addAccount({ ucenter, ostrelAgw }: Services) {
  ucenter.get('/ifs/ostrel/app/client/v1/user/currentUser', c => {
    const { loginName, user } = c.var.account;
    return c.json(done({ ...user, loginName, cellPhone: user.mobile }));
  });

  ucenter.get('/ifs/ostrel/app/client/v1/resource/getUserReskeyList', c => c.json(done(c.var.account.rights)));

  ostrelAgw.get('/api/quarn/v1/mobile/home/getMerridanOrgCode', c => c.json(done(c.var.account.merridanOrgCode)));
}

import { perAccount } from '../accounts';
import { done, refused } from '../envelopes';
import type { Services } from '../services';

/** The agreement with the new operator of the signing service, which a company's legal person has to authorise. */
export function addAgreements({ ucenter }: Services) {
  const agreementOf = perAccount(() => ({
    legalPersonName: '郑国栋',
    legalPersonLoginName: 'hengze_admin',
    legalPersonPhone: '13800000009',
    legalPersonAuth: false,
    isConfirmed: false,
  }));

  ucenter.get('/web/client/v1/user/principalMigrationGetAgreement', c => {
    const { user } = c.var.account;
    if (c.req.query('companyId') !== String(user.companyId)) return c.json(refused('企业不存在'));
    return c.json(done(agreementOf(c.var.account)));
  });

  ucenter.post('/web/client/v1/user/principalMigrationConfirmAgreement', c => {
    agreementOf(c.var.account).isConfirmed = true;
    return c.json(done(true));
  });
}

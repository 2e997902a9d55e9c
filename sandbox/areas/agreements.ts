import { memoizeByAccount } from '../accounts';
import { failure, success } from '../envelopes';
import type { Services } from '../services';

/**
 * Adds the endpoints of the agreement about the signing service's change of operator. A company's legal person has to
 * authorise it.
 */
export function addAgreementRoutes({ ucenter }: Services) {
  const getAgreement = memoizeByAccount(() => ({
    legalPersonName: '郑国栋',
    legalPersonLoginName: 'hengze_admin',
    legalPersonPhone: '13800000009',
    legalPersonAuth: false,
    isConfirmed: false,
  }));

  ucenter.get('/web/client/v1/user/principalMigrationGetAgreement', c => {
    const { user } = c.var.account;
    if (c.req.query('companyId') !== String(user.companyId)) return c.json(failure('企业不存在'));
    return c.json(success(getAgreement(c.var.account)));
  });

  ucenter.post('/web/client/v1/user/principalMigrationConfirmAgreement', c => {
    getAgreement(c.var.account).isConfirmed = true;
    return c.json(success(true));
  });
}

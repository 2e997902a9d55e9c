/*
 * Lists the members of the current user's organisation and the people invited to it. The member
 * list joins real accounts, read afresh on each request, with sample people who can't sign in, and
 * is cut into pages only after that. Accounts come first, so changes to a name or phone number
 * show up there.
 */
import type { Account } from '../../accounts';
import { getDateFromToday } from '../../dates';
import { dataOnly, failure, type PageQuery, page, success } from '../../envelopes';
import { getServiceUrl, type Services } from '../../services';
import { hasAccount, people } from '../approvals/people';

const user = '/ifs/ostrel/app/client/v1/user';

/** Other employees of the sample supplier. They have no login in the sandbox. */
const colleagues = `zhanghaifeng 张海峰
wangxiuying 王秀英
lijianguo 李建国
hengze_zhaomin 赵敏
sunzhiqiang 孙志强
hengze_cailiaobu_zhouting 周婷
wuguangming 吴光明
zhengyuxuan 郑宇轩
fengxiaolei 冯晓磊
hengze2023 
chenguihua 陈桂花
chuweidong 褚卫东
weijiayi 魏嘉怡
jiangtao 蒋涛
shenyulan 沈玉兰
hanxuesong 韩雪松
yangjing 杨静
zhuhongwei 朱红卫
qinfangfang 秦芳芳
youzhiyuan 尤志远
xuchunhua 许春华
hezhengping 何正平
lvmengqi 吕梦琪`
  .split('\n')
  .map((line, index) => {
    // A line that ends in a space gives an empty name, as for hengze2023. Such a person also gets
    // no phone number and counts as unverified. For the others the index sets the values: index 2
    // gets id 100216 and the number 13871002387, and is unverified because 2 % 4 is 2.
    const [loginName, name] = line.split(' ');
    return {
      id: 100210 + index * 3,
      loginName,
      name,
      mobile: name ? `1387100${String(2041 + index * 173).padStart(4, '0')}` : '',
      idIsVerified: index % 4 === 2 || !name ? 0 : 1,
      status: index % 9 === 5 ? 0 : 1,
    };
  });

/**
 * Returns the other members of an account's organisation. For purchasing staff these are the approvers of their
 * company.
 */
function getColleagues({ loginName, merridanOrgCode }: Account) {
  // The fixed list belongs to one login only. Other accounts are matched by organisation code
  // below.
  if (loginName === 'supplier') return colleagues;
  // People for whom hasAccount holds are left out, because the caller already adds the accounts of
  // the organisation and they would appear twice.
  return people
    .filter(person => person.orgCode === merridanOrgCode && !hasAccount(person))
    .map(({ id, name, mobile, ...person }) => {
      // The id is converted so that all rows of the list carry a numeric one.
      return { id: Number(id), loginName: person.loginName, name, mobile, idIsVerified: 1, status: 1 };
    });
}

export function addMemberRoutes({ ucenter }: Services, accounts: Account[]) {
  ucenter.post(`${user}/page`, async c => {
    const query = await c.req.json<PageQuery<{ currentOrgCode?: string }>>();
    const { orgCode } = c.var.account.user;
    if (!(c.var.account.rights as string[]).includes('member')) return c.json(failure('您没有查看组织成员的权限'));
    // A request without param fails here as well, since undefined never equals the code.
    if (query.param?.currentOrgCode !== orgCode) return c.json(failure('组织不存在'));
    const own = accounts
      .filter(({ user }) => user.orgCode === orgCode)
      .map(({ loginName, user: { id, name, mobile, idIsVerified } }) => {
        return { id, loginName, name, mobile, idIsVerified, status: 1 };
      });
    return c.json(success(page([...own, ...getColleagues(c.var.account)], query)));
  });

  ucenter.get(`${user}/getInvitedRoleRegisterInfo`, c => {
    const { rights, user } = c.var.account;
    if (!(rights as string[]).includes('INVITE_REGISTER_APP')) return c.json(failure('您没有邀请成员的权限'));
    const invitedLink = getServiceUrl(c, 'pages', `/portal.html?invitedToken=${user.id}f3a9c07e`);
    return c.json(success({ invitedLink, userName: user.name, orgName: user.companyName }));
  });

  ucenter.post(`${user}/pageInvitedRolePage`, async c => {
    const invited = c.var.account.loginName === 'supplier' ? colleagues.slice(-3) : [];
    // Offsets in days, matched by index with the times below and with the three colleagues taken
    // above. Taking more colleagues needs more entries in both lists.
    const days = [-2, -9, -41];
    const rows = invited.map(({ id, loginName, mobile }, index) => ({
      userId: id,
      loginName,
      mobile,
      createTime: getDateFromToday(days[index], ['15:04', '09:37', '18:20'][index]),
    }));
    return c.json(dataOnly(page(rows, await c.req.json())));
  });
}

/*
 * Defines what the home screen's shortcuts and status rows look like and where they lead. The
 * screen filters `homeShortcuts` by permission and passes the rest to the grid, and it calls
 * `getAssessStatusDisplay` for each count that it shows. Everything here is constant data, so
 * adding a shortcut takes a new entry and, for a new target, a new member of `EntryRoute`.
 */
import { Palette } from '@pelloq/ui-kit/theme';
import { Colors } from '../look';
import type { CreditscoreIconName } from '../look/icons';
import { OMBRISKAssessEnum } from '../service/codes';
import { PermissionKeys } from '../service/keys';

/** Routes that the home screen can open without parameters. */
type EntryRoute =
  | 'AppointSupplierList'
  | 'CreditSupplierList'
  | 'CreditscoreListScreen'
  | 'DataBoardScreen'
  | 'EvaluationProjectScreen'
  | 'EvaluationCompanyScreen';

/**
 * Two shortcuts may share a `functionKey`, as the two for adding evaluations do; they then appear
 * and disappear together. The route has to be unique, because the grid uses it as key.
 */
export type HomeShortcut = {
  name: string;
  icon: CreditscoreIconName;
  /**
   * The two colors of the vertical gradient behind the white icon.
   */
  colors: [string, string];
  routeName: EntryRoute;
  functionKey: string;
};

const blue: HomeShortcut['colors'] = ['#5C9DFF', Colors.InfoColor];
const green: HomeShortcut['colors'] = ['#5ED2A4', Colors.SuccessColor];
const orange: HomeShortcut['colors'] = ['#FFB869', '#FF8A1F'];
const violet: HomeShortcut['colors'] = ['#9C8CFF', Palette.Theme.Purple];

/** Shortcuts on the home screen, in display order. Each requires the permission in `functionKey`. */
export const homeShortcuts: HomeShortcut[] = [
  {
    name: '新增履约',
    icon: 'ombrisk_home_creditscore_add',
    colors: blue,
    routeName: 'AppointSupplierList',
    functionKey: PermissionKeys.edit,
  },
  {
    name: '新增信用',
    icon: 'ombrisk_home_creditscore_add',
    colors: green,
    routeName: 'CreditSupplierList',
    functionKey: PermissionKeys.edit,
  },
  {
    name: '评价记录',
    icon: 'ombrisk_home_creditscore_list',
    colors: orange,
    routeName: 'CreditscoreListScreen',
    functionKey: PermissionKeys.list,
  },
  {
    name: '数据看板',
    icon: 'ombrisk_home_data_board',
    colors: violet,
    routeName: 'DataBoardScreen',
    functionKey: PermissionKeys.dataBoard,
  },
  {
    name: '项目评价',
    icon: 'ombrisk_home_project_evaluation',
    colors: orange,
    routeName: 'EvaluationProjectScreen',
    functionKey: PermissionKeys.projectScore,
  },
  {
    name: '企业评价',
    icon: 'ombrisk_home_company_evaluation',
    colors: blue,
    routeName: 'EvaluationCompanyScreen',
    functionKey: PermissionKeys.companyScore,
  },
];

type StatusDisplay = {
  icon: CreditscoreIconName;
  color: string;
  /** Status label that the assessment list is filtered by when it opens. */
  statusStr: string;
};

/**
 * Lists just the codes with a look of their own. Codes missing here are handled by the fallback
 * below.
 */
const statusDisplays: Record<number, StatusDisplay> = {
  [OMBRISKAssessEnum.draft]: { icon: 'creditscore-caogao', color: Colors.PrimaryColor, statusStr: '草稿' },
  [OMBRISKAssessEnum.unConfirm]: { icon: 'creditscore-daiqueren', color: Colors.SuccessColor, statusStr: '待确认' },
};
/**
 * Shared by all codes without an entry in `statusDisplays`, so its label also becomes the list
 * filter for them.
 */
const unsubmitted: StatusDisplay = { icon: 'creditscore-daitijiao', color: Colors.CautionColor, statusStr: '待提交' };

/**
 * Never returns undefined, which lets callers destructure the result directly.
 */
export const getAssessStatusDisplay = (code: number) => statusDisplays[code] ?? unsubmitted;

/**
 * Holds the Chinese texts, which components get when no provider surrounds them. The shape of the
 * gathered table also defines the types of the other locales and the component names that can be
 * looked up.
 */
export const listZh = {
  networkError: '抱歉，暂未找到相关数据!',
  errorMsg: '网络',
  loading: '数据加载中…',
  loadingComplete: '已加载全部数据',
  loadingFailed: '数据加载失败,请点击重试',
  loadingMore: '点击加载更多数据',
  queryLoading: '努力加载中...',
};

export const emptyZhLocale = { retry: '重试一下' };

export const SearchBarZH = { placeholder: '请输入您要搜索的内容', defaultValue: '' };

export const calendarZhLocale = {
  confirm: '确认',
  monday: '一',
  tuesday: '二',
  wednesday: '三',
  thursday: '四',
  friday: '五',
  saturday: '六',
  sunday: '日',
};

export const NavBarLangZh = { title: '标题', leftText: '返回', rightText: '按钮' };

export const PickerLangZh = { cancleText: '取消', confirmText: '确定', titleTxt: '' };

export const TagLangZh = { title: '标签' };

export const treeSelectZh = { title: '请选择', cancel: '取消', confirm: '确定' };

export const ShareSheetZH = {};

/**
 * Adding a key here makes it required in en_US too, and a new component name becomes valid for
 * useLocaleConsumer. The code also stands in for locales that have none.
 */
export const zh_CN = {
  code: 'zh-CN',
  Modal: { confirm: '确定', cancel: '取消' },
  DatePicker: { year: '年' },
  ActionSheet: { cancel: '取消' },
  Paging: listZh,
  Paing_Loading: listZh,
  Empty: emptyZhLocale,
  SearchBar: SearchBarZH,
  Calendar: calendarZhLocale,
  NavBar: NavBarLangZh,
  Picker: PickerLangZh,
  Tag: TagLangZh,
  TreeSelect: treeSelectZh,
};

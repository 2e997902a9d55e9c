/*
 * Holds the English texts, grouped by component and gathered in one table that can be given to
 * LocaleProvider. The import is only a type, so this module doesn't load the Chinese texts.
 */
import type { zh_CN } from './zh_CN';

/**
 * Serves two entries of the table, so a change here shows up under both names.
 */
export const listUs = {
  networkError: 'Sorry, no relevant data found at this time! Sorry, no relevant data found yet!',
  errorMsg: 'Network',
  loading: 'loading...',
  loadingComplete: 'All data loaded',
  loadingFailed: 'Data loading failed, please click retry',
  loadingMore: 'Click to load more data',
  queryLoading: 'Efforts are being made to load...',
};

export const emptyUsLocale = { retry: 'Try again' };

export const SearchBarEN = { placeholder: '请输入您要搜索的内容', defaultValue: '' };

export const calendarUsLocale = {
  confirm: 'confirm',
  monday: 'Mon',
  tuesday: 'Tue',
  wednesday: 'Wed',
  thursday: 'Thu',
  friday: 'Fri',
  saturday: 'Sat',
  sunday: 'Sun',
};

export const NavBarLangEn = { title: 'Title', leftText: 'Back', rightText: 'Button' };

/**
 * The keys have to match the Chinese table letter for letter, so rename them in both.
 */
export const PickerLangEn = { cancleText: 'Cancel', confirmText: 'Confirm', titleTxt: '' };

export const TagLangEn = { title: 'Tag' };

export const treeSelectEn = { title: 'Please select', cancel: 'Cancel', confirm: 'Confirm' };

export const ShareSheetEN = {};

/**
 * The type makes a missing component or text a compile error. An extra key in one of the constants
 * above isn't reported, since TypeScript checks for excess keys only in literals written in place.
 */
export const en_US: typeof zh_CN = {
  code: 'en-US',
  Modal: { confirm: 'Confirm', cancel: 'Cancel' },
  DatePicker: { year: 'Year' },
  ActionSheet: { cancel: 'Cancel' },
  Paging: listUs,
  Paing_Loading: listUs,
  Empty: emptyUsLocale,
  SearchBar: SearchBarEN,
  Calendar: calendarUsLocale,
  NavBar: NavBarLangEn,
  Picker: PickerLangEn,
  Tag: TagLangEn,
  TreeSelect: treeSelectEn,
};

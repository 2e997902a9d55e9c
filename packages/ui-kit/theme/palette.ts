/**
 * Defines the color constants of the package and two messages for users, then groups them in one
 * object.
 */
export const Theme = {
  Primary: '#1A72FF',
  Success: '#25A771',
  Warning: '#FC6C4C',
  Danger: '#F33808',
  Tips: '#FFBB10',
  Blue: '#29AbE3',
  Purple: '#663CFC',
  Gray: '#7A7A8A',
  LightGray: '#D7D8D9',
  White: '#fff',
  Transparent: 'transparent',
};

/**
 * Has to come after `Theme`, whose light gray it reads while the module loads.
 */
export const Text = {
  Primary: '#36383B',
  Normal: '#65686F',
  Subordinate: '#9CA0A7',
  Tip: '#C8CCD3',
  Link: '#166EFB',
  Error: '#F33808',
  White: '#fff',
  Blue: '#1A72FF',
  LightGray: Theme.LightGray,
};

export const Ribs = {
  Background: '#F5F6F7',
  Divider: '#E6E9EE',
  Disable: '#DCDEE1',
  Mask: 'rgba(4, 4, 15, 0.4)',
};

export const Description = {
  NetWorkErrorDescription: '抱歉,暂未找到相关数据!',
  OperationError: '当前操作失败!',
};

/**
 * Shares its color objects with the separate exports. The messages are literals of their own, so
 * editing `Description` doesn't change them.
 */
export const Palette = {
  Theme,
  Text,
  Ribs,
  Strings: {
    netError: '抱歉，暂未找到相关数据!',
    operationError: '当前操作失败!',
  },
};

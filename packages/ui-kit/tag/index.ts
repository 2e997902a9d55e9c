export { TagLangEn, TagLangZh } from '../locale';
export {
  IconTagDarkTheme,
  IconTagLightTheme,
  LightTagDarkTheme,
  LightTagLightTheme,
  NormalTagDarkTheme,
  NormalTagLightTheme,
  OuterTagDarkTheme,
  OuterTagLightTheme,
} from '../theme';
export {
  IconTag,
  type IconTagProps,
  LightBgTag,
  type LightBgTagProps,
  NormalTag,
  type NormalTagProps,
  OuterTag,
  type OuterTagProps,
  type TagType,
} from './colorTags';
export { colorToRGBA } from './colorToRGBA';
export { Tag, type TagProps } from './Tag';

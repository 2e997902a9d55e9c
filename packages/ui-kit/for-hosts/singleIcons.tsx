/*
 * Provides a ready-made component for each of a set of icons, so that callers don't pass a name.
 * Importing the module first registers the host app's glyphs with `Icon`; `single` then builds
 * each exported component by fixing one name.
 */
import { Icon, type IconName, type IconProps, registerIcons } from '../icon/Icon';
import { hostAppIconGlyphs } from './hostAppIconGlyphs';

// Runs once on import, before any component exported here can render.
registerIcons(hostAppIconGlyphs);

type SingleIconProps = Omit<IconProps, 'name'>;

/**
 * Call this at module level. Each call returns a new component type, so calling it during a render
 * would make React remount the icon every time. `name` follows the spread, so it wins even if
 * untyped props contain a name.
 */
function single(name: IconName | keyof typeof hostAppIconGlyphs) {
  return (props: SingleIconProps) => <Icon {...props} name={name} />;
}

/**
 * The string reaches `Icon` unchanged, while the export name drops the underscores and capitalizes
 * the parts.
 */
export const Icflashlight = single('icflashlight');
export const Icimage = single('icimage');
export const IcicJianhao = single('icic_jianhao');
export const IcicJiahao = single('icic_jiahao');
export const IcicBukejian = single('icic_bukejian');
export const IcicKejian = single('icic_kejian');
export const IcgeneralCheckBoxSelected = single('icgeneral_checkBox_selected');
/**
 * The capital in `Disable` is part of the name, unlike the lowercase parts of
 * `icnavigation_arrow_right`.
 */
export const IcgeneralCheckBoxDisable = single('icgeneral_checkBox_Disable');
export const IcnavigationSearch = single('icnavigation_search');
export const IcgeneralCheckBoxEnable = single('icgeneral_checkBox_Enable');
export const IcgeneralSearch = single('icgeneral_search');
export const IccameraCheckBox = single('iccamera_checkBox');
export const IcnavigationArrowRight = single('icnavigation_arrow_right');
export const IctoastsWarmC = single('ictoasts_warm_c');
export const IccameraLocation = single('iccamera_location');
export const Iccancel = single('iccancel');
export const IccameraFlashlight = single('iccamera_flashlight');
export const IctoastsFailC = single('ictoasts_fail_c');
export const IcgeneralCheckBoxNormal = single('icgeneral_checkBox_Normal');
export const IccameraDengdai = single('iccamera_dengdai');
export const IcgeneralMark = single('icgeneral_mark');
export const IcgeneralCamera = single('icgeneral_camera');
/**
 * Keep the spelling `sucess` in the string, since it has to match the icon's key.
 */
export const IctoastsSucessC = single('ictoasts_sucess_c');
export const IcgeneralXiangmuxinxi = single('icgeneral_xiangmuxinxi');
export const IccameraVideo = single('iccamera_video');
export const IccameraEmployee = single('iccamera_employee');
export const IccameraTime = single('iccamera_time');
export const IcnavigationBack = single('icnavigation_back');
export const IcnavigationMore = single('icnavigation_more');
export const IccameraClose = single('iccamera_close');
export const IcgeneralClearFill = single('icgeneral_clear_fill');
export const IcgeneralSelected = single('icgeneral_selected');
export const IccameraFlashlightClose = single('iccamera_flashlight_close');
export const IcnavigationClose = single('icnavigation_close');
export const IccameraSwitchcamera = single('iccamera_switchcamera');
export const IcgeneralArrow = single('icgeneral_arrow');

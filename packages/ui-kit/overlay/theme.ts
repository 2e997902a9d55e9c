/** Default sizes and colors of the overlay components. */
export const themes = {
  default: {
    overlayRootScale: 0.93,
    defaultColor: '#fff',

    toastColor: 'rgba(29, 33, 41, 0.88)',
    toastBorderRadius: 10,
    toastPaddingLeft: 20,
    toastPaddingRight: 20,
    toastPaddingTop: 14,
    toastPaddingBottom: 14,
    toastScreenPaddingLeft: 48,
    toastScreenPaddingRight: 48,
    toastScreenPaddingTop: 96,
    toastScreenPaddingBottom: 96,
    toastTextColor: '#fff',
    toastFontSize: 15,

    notifyPaddingLeft: 16,
    notifyPaddingRight: 16,
    notifyPaddingTop: 12,
    notifyPaddingBottom: 12,
    notifyScreenPaddingTop: 44,
    notifyTextColor: '#fff',
    notifyFontSize: 15,
    notifyPrimaryColor: '#1A72FF',
    notifySuccessColor: '#25A771',
    notifyWarningColor: '#FC6C4C',
    notifyDangerColor: '#F33808',
  },
};

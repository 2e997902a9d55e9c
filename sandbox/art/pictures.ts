/** Application icons. `icon` is the name of a glyph in the icon set. */
export const tiles = [
  { name: 'bids', icon: 'gavel', colour: '#027ecc' },
  { name: 'contracts', icon: 'signature', colour: '#25a771' },
  { name: 'orders', icon: 'package', colour: '#ff7700' },
  { name: 'misconduct', icon: 'warning', colour: '#f33808' },
  { name: 'credit', icon: 'medal', colour: '#6650fc' },
  { name: 'tenders', icon: 'binoculars', colour: '#0aa5c2' },
  { name: 'favourites', icon: 'star', colour: '#f5a623' },
  { name: 'plans', icon: 'calendar-check', colour: '#3d7eff' },
  { name: 'news', icon: 'megaphone', colour: '#e8618c' },
  { name: 'guarantee', icon: 'shield-check', colour: '#25a771' },
  { name: 'finance', icon: 'hand-coins', colour: '#d08b1d' },
  { name: 'logistics', icon: 'truck', colour: '#3d7eff' },
  { name: 'mall', icon: 'storefront', colour: '#ff7700' },
  { name: 'insurance', icon: 'umbrella', colour: '#0aa5c2' },
  { name: 'settlement', icon: 'receipt', colour: '#8a94a6' },
  { name: 'portal', icon: 'globe', colour: '#027ecc' },
  { name: 'complaints', icon: 'chat-centered-text', colour: '#e8618c' },
  { name: 'integrity', icon: 'scales', colour: '#6650fc' },
  { name: 'approvals', icon: 'stamp', colour: '#136af2' },
  { name: 'company', icon: 'buildings', colour: '#2f7d6b' },
];

/**
 * Banners, drawn 343 CSS pixels wide. `name` becomes the file name, so a duplicate would overwrite
 * the earlier picture. `title` and `text` are inserted into the HTML unescaped, which means that
 * `<` or `&` would be read as markup. `icon` must exist in the fill style of the icon set, or
 * drawing stops with an error. `colours` is placed after the angle of a CSS gradient and therefore
 * has to be a comma-separated list of colours. `height` is optional and defaults to 100; at three
 * device pixels per CSS pixel, 159 gives a JPEG 477 pixels high.
 */
export const banners = [
  {
    name: 'procurement',
    title: '年度集中采购启动',
    text: '钢材、水泥、混凝土等12个品类开放报名',
    icon: 'hard-hat',
    colours: '#0262a8, #22a6e0',
  },
  {
    name: 'guarantee',
    title: '电子保函 线上开立',
    text: '最快10分钟出函，保费低至0.3%',
    icon: 'shield-check',
    colours: '#13795b, #4ac29a',
  },
  {
    name: 'integrity',
    title: '阳光采购 廉洁共建',
    text: '发现违规行为，欢迎实名举报',
    icon: 'scales',
    colours: '#7a3fd1, #c07be8',
  },
  {
    name: 'evaluation',
    title: '公平评价 优选伙伴',
    text: '四季度履约评价已开始，请于本月底前完成',
    icon: 'medal',
    colours: '#1a55d8, #4aa3ff',
    height: 159,
  },
  {
    name: 'evaluation-rules',
    title: '评分细则（2026版）发布',
    text: '新增资料管理维度，信用行为按情节计分',
    icon: 'list-checks',
    colours: '#4b3fc4, #8f86ff',
    height: 159,
  },
];

/** Pictures of building sites. `floors` is the height of each house, `crane` the horizontal position of the crane. */
export const buildingSites = [
  { name: 'site-1', sky: '#a9d3ee', floors: [6, 9, 4, 7], crane: 112 },
  { name: 'site-2', sky: '#f2cfa4', floors: [3, 5, 8, 5], crane: 210 },
  { name: 'site-3', sky: '#c3d7cf', floors: [8, 4, 6, 2], crane: 300 },
];

/** Photographed certificates of a supplier. */
export const certificates = [
  { name: 'licence', title: '营业执照', colour: '#9c2f2f' },
  { name: 'qualification', title: '建筑业企业资质证书', colour: '#8a6a1f' },
  { name: 'safety', title: '安全生产许可证', colour: '#2b6a3f' },
  { name: 'management', title: '管理体系认证证书', colour: '#1f5d8a' },
];

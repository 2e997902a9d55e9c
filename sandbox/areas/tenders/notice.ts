/*
 * Turns a tender's name and company into the HTML of its notice, including a table of items that
 * is worked out from the name alone. The rest of the markup is fixed, apart from file links built
 * by the getFileUrl callback. It includes an image map, an SVG link, a video and a script. The
 * script writes into an otherwise empty paragraph, so text there shows that the viewer ran it.
 */
import { getDateFromToday } from '../../dates';
import { categories } from '../orders/goods';
import { type Tender, tenderCategories } from './data';

/**
 * Builds the cells of one row. Header and item rows must pass the same number of texts, or the
 * columns shift.
 */
const cells = (...texts: string[]) => texts.map(text => `<td>${text}</td>`).join('');

/** Returns the table rows of a notice. Tenders for goods list their products, all others a single item. */
function getItems(tender: string) {
  // Cuts the value to its first 10 characters, which leaves the date without a time.
  const delivery = getDateFromToday(60).slice(0, 10);
  // The first category wins whose own name, or the name of one of its products, occurs in the
  // tender's name. The order of categories therefore decides when several match.
  const goods = Object.entries(categories).find(
    ([category, each]) =>
      tender.includes(category) || each.goods.some(({ productName }) => tender.includes(productName)),
  )?.[1].goods;
  if (!goods) {
    // Tender names usually end with one of the sample names, which becomes the item. Everything
    // from 采购 on is then cut, so 电梯设备采购及安装 becomes 电梯设备, while 主体结构劳务分包 stays as it is. A name
    // without a known ending is used whole.
    const subject = tenderCategories.flatMap(({ names }) => names).find(name => tender.endsWith(name)) ?? tender;
    return [[subject.replace(/采购.*/, ''), '详见招标文件', '项', '1', '按工程量清单', delivery]];
  }
  // Gives up to two rows per product, one for each of its first two models. Each row has six
  // values. The template adds the row number in front and the quality standard at the end, which
  // fills the eight columns of the header.
  return goods.flatMap(({ productName, models, unitName, quantity, price }) =>
    models
      .slice(0, 2)
      .map(model => [productName, model, unitName, quantity.toLocaleString(), price.toFixed(2), delivery]),
  );
}

/** Creates the HTML of a tender notice, with the kind of markup that word processors produce. */
export const createNoticeHtml = (
  tender: Pick<Tender, 'name' | 'tenderCompanyName'>,
  getFileUrl: (path: string) => string,
) => `
<style>
  .notice td { border: 1px solid #999; padding: 4px 8px; }
</style>
<div class="notice">
  <h3 style="text-align: center">招标公告</h3>
  <p>${tender.tenderCompanyName}就<strong>${tender.name}</strong>进行公开招标，欢迎符合条件的供应商参加。</p>
  <p><strong>一、招标内容</strong></p>
  <table class="notice" style="width: 100%; border-collapse: collapse">
    <tr style="height: 64px">${cells('序号', '名称', '规格型号', '单位', '数量', '最高限价（元）', '交货日期', '质量标准')}</tr>
    ${getItems(tender.name)
      .map((item, index) => `<tr style="height: 64px">${cells(String(index + 1), ...item, '符合国家现行标准')}</tr>`)
      .join('')}
  </table>
  <p><strong>二、投标人资格要求</strong></p>
  <ol>
    <li>具有独立法人资格，注册资本不低于人民币1000万元；</li>
    <li>近三年内具有两项以上同类业绩，并提供合同复印件；</li>
    <li>未被列入失信被执行人名单，在平台无生效的不良行为记录；</li>
    <li>本次招标不接受联合体投标。</li>
  </ol>
  <p><strong>三、项目现场</strong></p>
  <p><img src="${getFileUrl('/photos/site-1.jpg')}" usemap="#site" style="width: 100%" alt="项目现场"></p>
  <map name="site"><area shape="default" href="${getFileUrl('/photos/site-1.jpg')}" alt="查看大图"></map>
  <svg width="100" height="22"><a href="${getFileUrl('/photos/site-1.jpg')}"><text y="16">查看大图</text></a></svg>
  <video controls width="320"><source src="${getFileUrl('/videos/site.mp4')}" type="video/mp4"></video>
  <p><strong>四、招标文件的获取</strong></p>
  <p>报名成功后可在线下载，亦可先行查看<a href="${getFileUrl('/documents/tender-document.pdf')}">招标文件示例</a>。</p>
  <p><strong>五、联系方式</strong></p>
  <p>联系人：王建军　电话：<a href="tel:027-80000000">027-80000000</a>　邮箱：<a
    href="mailto:tender@merridan.example">tender@merridan.example</a></p>
  <p id="unsafe"></p>
  <script>document.getElementById('unsafe').textContent = '公告中的脚本被执行了';</script>
</div>`;

/*
 * Serves the news categories, the paged list, single articles and their web pages from one list
 * made when the routes are added, so the dates don't move on while the server runs. The detail
 * answer holds no article text but a `detailUrl`, which leads to the `/news/:id` page that `write`
 * fills in.
 */
import { html } from 'hono/html';
import { codeSuccess, type PageQuery, page, success } from '../../envelopes';
import { getServiceUrl, type Services } from '../../services';
import { attachments, categories, createNews, type News } from './data';

/** Adds the endpoints for the platform's news. The content of each article is a web page. */
export function addNewsRoutes({ quarn, pages }: Services) {
  const news = createNews();
  // Ids arrive as text in the query or path, so both sides are compared as text.
  const find = (id?: string) => news.find(each => String(each.id) === id);

  quarn.get('/api/quarn/v1/mobile/dynamic/categoryAll', c => c.json(messageSuccess(categories)));

  quarn.post('/api/quarn/v1/mobile/dynamic/pageList', async c => {
    const query = await c.req.json<PageQuery<{ categoryId?: string }>>();
    const code = query.param?.categoryId;
    // The field is called `categoryId` but carries the code: '102' leads to the category with id
    // 2, whose articles are kept. An unknown code matches no article, while a missing one keeps
    // them all.
    const category = categories.find(each => String(each.code) === code);
    const found = page(code ? news.filter(each => each.categoryId === category?.id) : news, query);
    // Sends both success fields, because the home tab checks `code` and the news list checks `success`.
    return c.json({ ...codeSuccess(found), ...success(found) });
  });

  quarn.get('/api/quarn/v1/mobile/dynamic/detail', c => {
    const found = find(c.req.query('id'));
    if (!found) return c.json({ code: 500, message: '该动态不存在或已下线' });
    // The remainder runs from 0 to 3, so the number of attachments varies: id 1000 has none and id
    // 1003 has all three.
    const fileList = attachments
      .slice(0, found.id % (attachments.length + 1))
      .map(({ name, path }) => ({ name, url: getServiceUrl(c, 'files', path) }));
    return c.json(messageSuccess({ ...found, detailUrl: getServiceUrl(c, 'pages', `/news/${found.id}`), fileList }));
  });

  pages.get('/news/:id', c => {
    const found = find(c.req.param('id'));
    return found ? c.html(write(found, path => getServiceUrl(c, 'files', path))) : c.notFound();
  });
}

const messageSuccess = (data: unknown) => ({ code: 200, message: '操作成功', data });

/**
 * Text put into `html` is escaped, whereas the nested `html` for the video is inserted as markup.
 * Even ids name the video in a `source` element and odd ones in `src`, so both forms occur.
 */
const write = ({ id, title }: News, getFileUrl: (path: string) => string) => html`
  <p>各供应商、各采购单位：</p>
  <p>现将“${title}”有关事项说明如下，请结合实际抓好落实。</p>
  <p><strong>一、总体要求</strong></p>
  <p>坚持公开、公平、公正和诚实信用原则，持续提升采购效率和服务质量，营造健康有序的合作环境。</p>
  <p><img src="${getFileUrl(`/photos/site-${(id % 3) + 1}.jpg`)}" alt="项目现场" style="width: 100%" /></p>
  <p><strong>二、时间安排</strong></p>
  <table border="1" style="border-collapse: collapse; width: 100%">
    <tr><th>阶段</th><th>工作内容</th><th>完成时限</th></tr>
    <tr><td>准备</td><td>梳理资料，完成自查</td><td>5个工作日</td></tr>
    <tr><td>实施</td><td>线上提交，平台审核</td><td>10个工作日</td></tr>
    <tr><td>公示</td><td>公布结果，接受监督</td><td>3个工作日</td></tr>
  </table>
  <p><strong>三、操作演示</strong></p>
  ${
    id % 2 === 0
      ? html`<video><source src="${getFileUrl('/videos/site.mp4')}" type="video/mp4" /></video>`
      : html`<video src="${getFileUrl('/videos/site.mp4')}"></video>`
  }
  <p>如有疑问，请在工作时间拨打服务热线 <a href="tel:4000000000">400-000-0000</a>。</p>
`;

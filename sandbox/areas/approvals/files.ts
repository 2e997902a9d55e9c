import type { MiddlewareHandler } from 'hono';
import { dataOnly, failure, success } from '../../envelopes';
import { type Env, getServiceUrl, type Services } from '../../services';
import type { FileStore } from '../files';

/** Adds the endpoints for uploading, previewing and downloading attachments of approvals. */
export function addApprovalFileRoutes({ auditFile }: Services, store: FileStore, requireToken: MiddlewareHandler<Env>) {
  auditFile.post('/upload', requireToken, async c => {
    const saved = await store.save(c);
    return c.json(saved ? success(`uploaded/${saved.key}`) : failure('文件内容为空'));
  });

  for (const path of ['/getPreviewUrl', '/getDownloadUrl']) {
    auditFile.get(path, requireToken, c => {
      const { fileKey } = c.req.query();
      return c.json(fileKey ? dataOnly(getServiceUrl(c, 'files', `/${fileKey}`)) : failure('缺少参数 fileKey'));
    });
  }

  // Requires no sign-in, because browsers open this URL without headers.
  auditFile.get('/download', c => c.redirect(getServiceUrl(c, 'files', `/${c.req.query('fileKey') ?? ''}`)));
}

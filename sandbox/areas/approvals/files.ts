import type { MiddlewareHandler } from 'hono';
import { done, given, refused } from '../../envelopes';
import { addressOf, type Env, type Services } from '../../services';
import type { FileStore } from '../files';

/** Attachments of approvals, known by their keys. */
export function addApprovalFiles({ auditFile }: Services, store: FileStore, requireToken: MiddlewareHandler<Env>) {
  auditFile.post('/upload', requireToken, async c => {
    const kept = await store.keep(c);
    return c.json(kept ? done(`uploaded/${kept.key}`) : refused('文件内容为空'));
  });

  for (const path of ['/getPreviewUrl', '/getDownloadUrl']) {
    auditFile.get(path, requireToken, c => {
      const { fileKey } = c.req.query();
      return c.json(fileKey ? given(addressOf(c, 'files', `/${fileKey}`)) : refused('缺少参数 fileKey'));
    });
  }

  // A browser opens it without headers.
  auditFile.get('/download', c => c.redirect(addressOf(c, 'files', `/${c.req.query('fileKey') ?? ''}`)));
}

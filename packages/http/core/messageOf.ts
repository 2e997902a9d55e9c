import { wasTold } from './wasTold';

/** What a failure still has to tell a user. Texts without a Chinese character were written for developers. */
export function messageOf(failure: unknown, otherwise = '系统错误') {
  if (wasTold(failure)) return '';
  const message = String((failure as Error | undefined)?.message ?? failure);
  return /[\u4e00-\u9fff]/.test(message) ? message : otherwise;
}

import type { Values } from '../schema/types';
import { BuryService } from './BuryService';

/** Browser APIs used for tracking page views and viewing times. Not available on phones. */
export type WebPage = {
  isVisible: () => boolean;
  storage: { getItem: (key: string) => string | null; setItem: (key: string, text: string) => void };
};

type Stored = {
  /** Milliseconds that each page was visible since the last report, by page URL. */
  createPageTime: Record<string, number>;
  /** URLs of the pages that the user has already viewed, by date. Each page counts once a day. */
  postUvCache: Record<string, string[]>;
};

const storageKey = 'MOSSLET_BURY_DATA';
const samplingInterval = 3000;
const minReportedTime = 30_000;

const View = { Designer: 1, Viewer: 2 };
const Extension = { ElementLoad: 1, StayTime: 2 };

/** Reports page views, actions and viewing times of low-code pages. */
export class MossletBury {
  private readonly service: BuryService;

  constructor(
    env: string,
    userId?: string,
    private readonly page?: WebPage,
  ) {
    this.service = new BuryService(env, userId);
  }

  designerPageView = (record: { pageUrl: string }) => this.pageView(View.Designer, record);
  viewerPageView = (record: { pageUrl: string }) => this.pageView(View.Viewer, record);
  action = (record: Values) => this.service.postAction(record);
  extention = (record: Values) => this.service.postExtentions(record);

  elementLoad = (component: string, count: number) =>
    this.extention({ type: Extension.ElementLoad, url: component, count });

  private pageView(type: number, record: { pageUrl: string }) {
    this.service.postPageView({ type, recordUv: !this.countPageView(record.pageUrl), ...record });
  }

  /** Marks a page as viewed today. Returns true if it had already been viewed today. */
  private countPageView(pageUrl: string) {
    if (!this.page) return false;
    try {
      const stored = this.read(this.page);
      const today = new Date().toLocaleDateString();
      const counted = stored.postUvCache[today] ?? [];
      if (counted.includes(pageUrl)) return true;
      this.write(this.page, { ...stored, postUvCache: { [today]: [...counted, pageUrl] } });
    } catch {
      // If the browser's storage isn't available, every view counts as the first one of the day.
    }
    return false;
  }

  /** Measures how long the page is visible. Returns a function that stops measuring. */
  recordPageStayTime(pageUrl: string): () => void {
    const { page } = this;
    if (!page) return () => {};
    let earlier: number | undefined;
    const timer = setInterval(() => {
      try {
        const now = Date.now();
        if (page.isVisible() && earlier !== undefined) this.addStayTime(page, pageUrl, now - earlier);
        earlier = now;
      } catch {
        clearInterval(timer);
      }
    }, samplingInterval);
    return () => clearInterval(timer);
  }

  private addStayTime(page: WebPage, pageUrl: string, time: number) {
    const stored = this.read(page);
    const seen = stored.createPageTime[pageUrl] ?? 0;
    const isReported = seen > minReportedTime;
    if (isReported) this.extention({ type: Extension.StayTime, url: pageUrl, count: seen });
    stored.createPageTime[pageUrl] = isReported ? 0 : seen + time;
    this.write(page, stored);
  }

  private read({ storage }: WebPage): Stored {
    const empty = { createPageTime: {}, postUvCache: {} };
    const text = storage.getItem(storageKey);
    try {
      return { ...empty, ...JSON.parse(text ?? '{}') };
    } catch {
      return empty;
    }
  }

  private write({ storage }: WebPage, stored: Stored) {
    storage.setItem(storageKey, JSON.stringify(stored));
  }
}

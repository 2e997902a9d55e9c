/*
 * Defines event classes that each fix one `eventType`, so callers pass only a key, a name and a
 * location. Setters and `send` come from `CommonEvent`. The static methods of `NetworkEvent` send
 * their events themselves, while `onChangeEvent` hands its event back unsent.
 */
import { CommonEvent } from './CommonEvent';
import { running } from './running';

const ofType = (eventType: string) =>
  class extends CommonEvent {
    constructor(eventKey?: string, eventName?: string, location?: string) {
      super(eventType, eventKey, eventName, location);
    }
  };

export class ClickEvent extends ofType('click') {}
export class VoviClickEvent extends ofType('voviClick') {}
export class BusinessEvent extends ofType('business') {}
export class AppEvent extends ofType('app') {}

/** Carries whole bodies: of no use where these hold what only the user may see. */
export class NetworkEvent extends ofType('network') {
  static onHttpReq(url: string, contentType: string, data: unknown) {
    new NetworkEvent('fulll_vovi_http_req', '请求HTTP数据')
      .setProperties({ url, contentType, data: JSON.stringify(data) })
      .send();
  }

  static onHttpResp(
    url: string,
    data: unknown,
    contentType: string,
    respData: unknown,
    contentTypeResp: string,
    code: number,
  ) {
    // Both bodies are stored as JSON text. A missing body stays undefined, so its property
    // vanishes when the event is serialized.
    new NetworkEvent('fulll_vovi_http_resp', '接收HTTP请求数据')
      .setProperties({
        url,
        contentType,
        data: JSON.stringify(data),
        respData: JSON.stringify(respData),
        contentTypeResp,
        code,
      })
      .send();
  }
}

export class PageEvent extends ofType('ev_type_app_page') {
  /** Tells what follows of the new page; the event itself is the caller's to send. */
  static onChangeEvent(sourcePage?: string, targetPage?: string) {
    // Has to come before the event is created, because the constructor copies the shared fields:
    // the change event already carries `targetPage` as its `page`.
    CommonEvent.event.page = targetPage;
    running.core?.pageChange(targetPage, sourcePage);
    return new PageEvent('event_page_change', '页面切换').setSourcePage(sourcePage).setTargetPage(targetPage);
  }
}

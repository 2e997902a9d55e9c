import { CommonEvent } from './CommonEvent';
import { trackingCoreRef } from './trackingCoreRef';

const createEventClass = (eventType: string) =>
  class extends CommonEvent {
    constructor(eventKey?: string, eventName?: string, location?: string) {
      super(eventType, eventKey, eventName, location);
    }
  };

export class ClickEvent extends createEventClass('click') {}
export class VoviClickEvent extends createEventClass('voviClick') {}
export class BusinessEvent extends createEventClass('business') {}
export class AppEvent extends createEventClass('app') {}

/** Contains complete request and response bodies, so don't use it for requests with personal data. */
export class NetworkEvent extends createEventClass('network') {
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

export class PageEvent extends createEventClass('ev_type_app_page') {
  /** Sets the page of all later events and returns the event for the page change, which the caller has to send. */
  static onChangeEvent(sourcePage?: string, targetPage?: string) {
    CommonEvent.event.page = targetPage;
    trackingCoreRef.core?.pageChange(targetPage, sourcePage);
    return new PageEvent('event_page_change', '页面切换').setSourcePage(sourcePage).setTargetPage(targetPage);
  }
}

import axios from 'axios';

export type RobotNotice = { title: string; message: string; atMobiles?: string[]; atAll?: boolean };

/** Sends notices to the webhook of a group chat, or of several. */
export function useDDRobot(address: string | string[]) {
  return ({ title, message, atMobiles = [], atAll = false }: RobotNotice) => {
    const body = { msgtype: 'markdown', markdown: { title, text: message }, at: { atMobiles, isAtAll: atAll } };
    const headers = { 'Content-Type': 'application/json; charset=utf-8' };
    return Promise.all([address].flat().map(url => axios.post(url, body, { headers })));
  };
}

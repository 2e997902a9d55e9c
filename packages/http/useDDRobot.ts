import axios from 'axios';

export type RobotNotice = { title: string; message: string; atMobiles?: string[]; atAll?: boolean };

/** Returns a function that sends a notice to the webhook of one or several group chats. */
export function useDDRobot(webhookUrl: string | string[]) {
  return ({ title, message, atMobiles = [], atAll = false }: RobotNotice) => {
    const body = { msgtype: 'markdown', markdown: { title, text: message }, at: { atMobiles, isAtAll: atAll } };
    const headers = { 'Content-Type': 'application/json; charset=utf-8' };
    return Promise.all([webhookUrl].flat().map(url => axios.post(url, body, { headers })));
  };
}

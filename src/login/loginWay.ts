/** Login method, with the codes that the login service expects. */
export enum LoginWay {
  account = 1,
  phone = 2,
}

/** What the platform's services answer. Some tell success in `success` and `message`, others in `code` and `desc`. */
export type ResponseEnvelope<Data = unknown> = {
  success?: boolean;
  message?: string;
  code?: number;
  desc?: string;
  data?: Data | null;
};

/** The body that most list services take. */
export type PageQuery<Param = unknown> = { param: Param; pageNum: number; pageSize: number };

/** The page that they answer. */
export type PageData<Row> = { records: Row[]; totalCount: number };

type Answer<Data = unknown> = { data: ResponseEnvelope<Data> };

/** As `translateRespError`, for services that answer `success`. */
export function errorBySuccess({ data: body }: Answer) {
  return body?.success ? undefined : new Error(reasonOf(body, body?.message || body?.desc));
}

/** As `translateRespError`, for services that answer a `code`: `errorByCode(200)`. `otherwise` is told without a reason. */
export function errorByCode(good: number, otherwise = '') {
  return ({ data: body }: Answer) =>
    body?.code === good ? undefined : new Error(reasonOf(body, body?.desc || body?.message) || otherwise);
}

/** As `translateRespError`, for services that name no sign of success: only an outright refusal is a failure. */
export function errorByRefusal({ data: body }: Answer) {
  return isRefused(body) ? new Error(body?.desc || body?.message || '') : undefined;
}

/** As `errorByRefusal`, where an answer without data is a failure as well. */
export const errorWithoutData = (answer: Answer) =>
  errorByRefusal(answer) ?? (answer.data?.data ? undefined : new Error(''));

/** As `translateRespError`, where data counts whatever else an answer says: only without any may it be a refusal. */
export const errorUnlessGiven = (answer: Answer) => (answer.data?.data ? undefined : errorByRefusal(answer));

/** What a successful answer holds; any other becomes an error with the service's message, or else with `otherwise`. */
export function dataOf<Data>(body: ResponseEnvelope<Data> | undefined, otherwise = '') {
  if (body?.success) return body.data;
  throw new Error(reasonOf(body, body?.message || body?.desc) || otherwise);
}

/** What an answer holds, or the failure that one of the above takes it for: `dataUnless(errorByRefusal, answer)`. */
export function dataUnless<Data>(errorOf: (answer: Answer) => Error | undefined, answer: Answer<Data>) {
  const failure = errorOf(answer);
  if (failure) throw failure;
  return answer.data?.data ?? undefined;
}

const isRefused = (body?: ResponseEnvelope) =>
  body?.success === false || ![undefined, null, 0, 200].includes(body?.code);

/** Why an answer counts as a failure. What the service itself calls a success, such as "操作成功", is no reason. */
export const reasonOf = (body: ResponseEnvelope | undefined, text = '') =>
  !isRefused(body) && /成功[!！。]?$/.test(text) ? '' : text;

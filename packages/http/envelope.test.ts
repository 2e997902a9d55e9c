/*
 * Runs each response body through all five checks of the envelope and compares the resulting error
 * messages side by side. The rows differ in which of `success`, `code` and `data` they contain, so
 * they show where the checks disagree about the same body.
 */
import {
  createResponseCodeCheck,
  getErrorUnlessSuccess,
  getExplicitError,
  getExplicitErrorIfNoData,
  getFailureOrNoDataError,
  type ResponseEnvelope,
} from './envelope';

/**
 * Even a page without rows counts as data, because the checks only test whether `data` is truthy.
 */
const page = { records: [], totalCount: 0 };

/** Message of the error that each function returns for a response, or undefined without an error. */
test.each<
  [ResponseEnvelope, Record<'bySuccess' | 'byCode' | 'byRefusal' | 'withoutData' | 'unlessGiven', string | undefined>]
>([
  [{ data: page }, { bySuccess: '', byCode: '', byRefusal: undefined, withoutData: undefined, unlessGiven: undefined }],
  [{}, { bySuccess: '', byCode: '', byRefusal: undefined, withoutData: '', unlessGiven: undefined }],
  [
    { success: true, message: '操作成功' },
    { bySuccess: undefined, byCode: '', byRefusal: undefined, withoutData: '', unlessGiven: undefined },
  ],
  [
    { code: 200, desc: '操作成功' },
    { bySuccess: '', byCode: undefined, byRefusal: undefined, withoutData: '', unlessGiven: undefined },
  ],
  [
    { code: 500, desc: '忙' },
    { bySuccess: '忙', byCode: '忙', byRefusal: '忙', withoutData: '忙', unlessGiven: '忙' },
  ],
  [
    { code: 200, success: false, message: '忙', data: page },
    { bySuccess: '忙', byCode: undefined, byRefusal: '忙', withoutData: '忙', unlessGiven: undefined },
  ],
])('finds the errors of %j', (data, expected) => {
  const response = { data };
  // An empty string means an error without a reason, undefined means no error. For `{ success:
  // true, message: '操作成功' }`, `byCode` is '': the missing code is an error, but its success text
  // is dropped.
  expect({
    bySuccess: getErrorUnlessSuccess(response)?.message,
    byCode: createResponseCodeCheck(200)(response)?.message,
    byRefusal: getExplicitError(response)?.message,
    withoutData: getFailureOrNoDataError(response)?.message,
    unlessGiven: getExplicitErrorIfNoData(response)?.message,
  }).toEqual(expected);
});

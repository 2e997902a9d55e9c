/**
 * Messages for successful changes, missing data and failed operations, typed as literals.
 */
export const Strings = {
  setDataSuccess: '修改成功',
  netError: '抱歉，暂未找到相关数据!',
  operationError: '当前操作失败!',
} as const;

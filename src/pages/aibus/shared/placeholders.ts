/** What stands where the server names nothing. None of it must look real. */
export const placeholders = {
  line: '智能驾驶测试线',
  start: '起点站',
  end: '终点站',
  person: '--',
};

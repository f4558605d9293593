/** The words of the picture `elderly.new_bg`, line by line. After a change, draw it anew. */
export const instructions = {
  title: '敬老乘车码',
  lead: ['不用带卡，刷手机就能乘车', '本市全程票价2元及以下的线路可用'],
  steps: [
    { title: '同意协议', lines: ['勾选下方的方框，', '再点“同意协议并下一步”。'] },
    { title: '核对信息', lines: ['确认姓名和身份证号，', '必须是您本人的。'] },
    { title: '录入人脸', lines: ['把脸对准圆框，点“开始录制”，', '持续点头4秒钟。'] },
    { title: '提交申请', lines: ['看看照片是否清楚，', '再点“提交”。'] },
    { title: '刷码乘车', lines: ['打开“乘车码”里的“票夹”，', '把二维码对准扫码口。'] },
  ],
  notesTitle: '温馨提示',
  notes: [
    '仅限本人使用，请勿转借他人。',
    '每年需要年检，方法与申请相同。',
    '录制时请摘下帽子和口罩。',
  ],
};

/** What a rider reads before booking. */
export const instructions = (line: string): string =>
  [
    `欢迎乘坐${line}，请您留意：`,
    '一、本线路实名预约、免费乘坐，每次最多预约3位乘车人。',
    '二、乘车码于发车前10分钟显示，请提前到站，逐人刷码上车。',
    '三、车上配有安全员。请全程就座并系好安全带，不要触碰车内设备。',
    '四、儿童须由成年人陪同。行程有变，请及时取消预约。',
  ]
    .map((paragraph) => `<p>${paragraph}</p>`)
    .join('');

/** The pages before the pass, in the order of time: each a picture and its paragraphs. */
export const stories = [
  {
    picture: 'qd_t1',
    paragraphs: [
      '1992年，第一辆双层巴士驶过市民广场。人们排起长队，只为登上二层，看一眼不一样的澈港。',
    ],
  },
  {
    picture: 'qd_t2',
    paragraphs: ['1998年，双层巴士开到了轮渡码头。上层第一排迎着海风，是孩子们最想抢到的座位。'],
  },
  {
    picture: 'qd_t3',
    paragraphs: ['2005年，跨港大桥通车。双层巴士每天往返两岸，载着一代人上学、上班、回家。'],
  },
  {
    picture: 'qd_t4',
    paragraphs: ['2012年，老车到了退役的年纪。末班车缓缓进站那晚，许多乘客特意赶来同它道别。'],
  },
  {
    picture: 'qd_t5',
    paragraphs: ['2019年，上万条留言盼它归来。工程师们重新丈量了沿线的每一座桥、每一棵树。'],
  },
  {
    picture: 'qd_t6',
    paragraphs: ['今天，纯电动空调双层巴士回来了。', '上车吧，二层的风景还为你留着。'],
  },
] as const;

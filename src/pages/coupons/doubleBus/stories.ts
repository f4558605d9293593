/** The pages before the pass, in the order of time: each a picture and its paragraphs. */
export const stories = [
  {
    picture: 'qd_t1',
    paragraphs: ['1992年，首辆双层巴士驶过市民广场，人们排起长队，只为登上二层。'],
  },
  {
    picture: 'qd_t2',
    paragraphs: ['1998年，它开到了轮渡码头。上层第一排，是孩子们最爱的座位。'],
  },
  {
    picture: 'qd_t3',
    paragraphs: ['2005年，跨港大桥通车。它往返两岸，载着一代人上班、回家。'],
  },
  {
    picture: 'qd_t4',
    paragraphs: ['2012年，老车退役。末班车进站那晚，许多乘客赶来道别。'],
  },
  {
    picture: 'qd_t5',
    paragraphs: ['2019年，上万条留言盼它归来，工程师重新丈量了每一座桥。'],
  },
  {
    picture: 'qd_t6',
    paragraphs: ['今天，纯电动空调双层巴士回来了。', '上车吧，二层的风景还为你留着。'],
  },
] as const;

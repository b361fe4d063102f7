// What is heard in a colour game. The colour's name comes in nearly every line: it is what the game teaches.
import { effect, underWords, voice } from '../../../kit.mjs'

const untilTheCard = 1.45   // seconds: a cheer comes a second before it
const cries = ([ko, en], lang) => ({
  yaho: lang(`와, ${ko}!`, `Yay, ${en}!`),
  smile: lang(`${ko} 좋아!`, `I love ${en}!`),
  cry: lang('앗, 다시 해 보자!', "Oops! Let's try again!"),
})

export function sounds({ name, voices, speakers = {}, hoot = 'horn', leaving = 'engine', cards, picking }, lang) {
  const [ko, en] = name, apart = { say: { [`${ko} `]: `${ko}  ` } }   // run together, 노란색 오리 is heard as 노란 새 고리
  const said = (...texts) => voice(lang(...texts), 'narrator', apart)
  const sorryToo = voices.filter(one => one.endsWith('_cry')).at(-2)   // the last is alone when it picks
  return {
    'title.mp3': said(`${ko} 놀이!`, `Let's play with ${en}!`),
    'narr_1_0.mp3': said(`쓱쓱 문질러서 ${ko}으로 칠해 주세요!`, `Rub the picture, and paint it ${en}!`),
    'narr_2_0.mp3': said(`${ko} 스티커를 같은 모양에 붙여 주세요!`, `Put each ${en} sticker on its shape!`),
    ...Object.fromEntries(picking.says.map((texts, i) => [`narr_3_${i}.mp3`, said(...texts)])),
    'narr_4_0.mp3': said(`${ko} 비눗방울 쇼가 시작돼요!`, `Here comes the ${en} bubble show!`),
    'narr_4_1.mp3': said('비눗방울을 두 번씩 톡톡 눌러 터뜨려요!', 'Tap each bubble two times, and it pops!'),

    'card_1.mp3': said(`${ko} 완성!`, `Painted ${en}!`),
    ...Object.fromEntries(cards.map(([, korean, english], i) => [`card_${i + 2}.mp3`, said(`${ko} ${korean}!`, `${english}!`)])),

    // The second vehicle cheers together with the first, and is sorry with it: it toots.
    ...Object.fromEntries(voices.map((one, i) => {
      const [who, mood] = one.split('_')
      const said = () => voice(cries(name, lang)[mood], speakers[who] ?? who, { seconds: mood === 'cry' ? undefined : untilTheCard })
      return [`snd_${one}.mp3`, i === 2 ? effect(hoot, { loud: -24 }) : one === sorryToo ? effect('wrong', { loud: -24 }) : said()]
    })),
    'snd_car_start.mp3': effect(leaving), 'snd_curtain.mp3': effect('fanfare', underWords), 'snd_bubble_appear.mp3': effect('bubbles'),
  }
}

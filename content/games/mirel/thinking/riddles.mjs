// What the riddles with a friend to win have in common.
import { friend, standing } from '../../../kit.mjs'
import { cardOf } from './thinking.parts.mjs'

const called = {
  sisel: '시셀', mirel: '미렐', fennic: '페닉', dabu: '다부', hulm: '훌름', kukku: '쿠쿠', gavi: '가비', nemt: '넴트', wobin: '워빈',
}
/** "It's me, Dabu!" */
export function itsMe(lang, name) {
  const endsClosed = (called[name].charCodeAt(called[name].length - 1) - 0xac00) % 28 > 0
  return lang(`나는 ${called[name]}${endsClosed ? '이야' : '야'}!`, `It's me, ${name[0].toUpperCase()}${name.slice(1)}!`)
}

const grounds = ['#a5d8ff', '#b8ecb0', '#ffe08a', '#ffc9de', '#ffd2a8', '#9fe6dc']
export const friendCard = (name, i, behind = '') => cardOf(behind + standing(friend(name), 220, 384, 1.15, 'wave'), grounds[i])

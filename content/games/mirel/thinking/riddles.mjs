// What the riddles with a friend to win have in common.
import { cardOf, endsInConsonant, friend, standing } from '../../../kit.mjs'

const called = {
  sisel: '시셀', mirel: '미렐', fennic: '페닉', dabu: '다부', hulm: '훌름', kukku: '꾸꾸', gavi: '가비', nemt: '넴트', wobin: '워빈',
}
/** "It's me, Dabu!" */
export function itsMe(lang, name) {
  return lang(`나는 ${called[name]}${endsInConsonant(called[name]) ? '이야' : '야'}!`, `It's me, ${name[0].toUpperCase()}${name.slice(1)}!`)
}

const grounds = ['#a5d8ff', '#b8ecb0', '#ffe08a', '#ffc9de', '#ffd2a8', '#9fe6dc']
export const friendCard = (name, i, behind = '') => cardOf(behind + standing(friend(name), 220, 384, 1.15, 'wave'), grounds[i])

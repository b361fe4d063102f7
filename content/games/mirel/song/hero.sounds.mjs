// What is heard in the hero song's games.
import { aside, effect, voice } from '../../../kit.mjs'

const zap = (from, to) => effect(({ scene, glide, known }) =>
  scene([0, glide(from, to, 0.35, { wobble: 12 }), 0.6], [0.1, known('sparkle')]))
const falling = from => effect(({ scene, glide, known }) =>
  scene([0, known('twinkle'), 0.7], [1.3, glide(from, from / 4, 0.9, { fade: 0.6 }), 0.5]))

export const sounds = lang => Object.fromEntries(Object.entries({
  se_help_1: voice(lang('도와줘요!', 'Help me!'), 'chick'), se_help_2: voice(lang('여기예요, 여기!', 'Over here!'), 'mouse'),
  se_help_3: voice(lang('도와주세요!', 'Help, please!'), 'dog'), se_help_4: voice(lang('영웅님, 여기요!', 'Hero, over here!'), 'panda'),
  se_foot_big_1: effect('whoosh', { loud: -26 }), se_foot_small_01: effect('step', { loud: -26 }),
  se_nemt_cry: aside(lang('아이코!', 'Oops!'), 'child'), s1_g1_super_attack: zap(400, 1200),

  s1_gavi_attack: aside(lang('메롱!', 'Boo!'), 'gavi'), 's1_gavi_attack_1-1': effect('boing'),
  gavi: voice(lang('개굴!', 'Ribbit!'), 'gavi', { loud: -22 }),
  s1_fennic_attack: aside(lang('간질간질!', 'Tickle, tickle!'), 'fennic'), 's1_fennic_attack_1-1': effect('jump'),
  s1_hulm_attack: aside(lang('잡았다!', 'Got you!'), 'hulm'), 's1_hulm_attack_1-1': effect('bump'),

  s1_g2_attack_1: effect('whoosh'),
  s1_g2_mirel_attack_1: voice(lang('하트, 날아라!', 'Fly, little heart!'), 'mirel'), 's1_g2_mirel_attack_1-1': zap(600, 1400),
  s1_g2_dabu_attack_1: voice(lang('곰돌이 공!', 'Bear ball!'), 'dabu'), 's1_g2_dabu_attack_1-1': zap(200, 600),
  s1_g2_avatar_attack_1: voice(lang('별, 날아라!', 'Fly, little star!'), 'child'),
  s1_g2_mirel_attack_2: voice(lang('하트 비야, 내려라!', 'Let it rain hearts!'), 'mirel'), 's1_g2_mirel_attack_1-2': falling(1600),
  s1_g2_dabu_attack_2: voice(lang('공아, 쏟아져라!', 'Bear balls, come down!'), 'dabu'), 's1_g2_dabu_attack_1-2': falling(1000),
  s1_g2_avatar_attack_2: voice(lang('별똥별아, 내려라!', 'Shooting stars, come down!'), 'child'),
}).map(([name, sound]) => [`sound/${name}.mp3`, sound]))

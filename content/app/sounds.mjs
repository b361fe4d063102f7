// What is heard all over the app: answers to a finger, the music of each kind of game, the narrator of the small layers.
import { effect } from '../kit/effect.mjs'
import { songs } from '../kit/songbook.mjs'
import { tune } from '../kit/tune.mjs'
import { voice } from '../kit/voice.mjs'

const answers = {
  ui_base_1: effect('pop'),
  ui_base_2: effect('drop'),
  ui_base_3: effect('slide'),
  ui_base_4: effect('sparkle'),
  ui_base_5: effect('whee'),
  ui_base_10: effect('quit'),

  game_base_1: effect('countdown'),
  game_base_2: effect('ask'),
  game_base_3: effect('card'),
  game_base_4: effect('fanfare'),
  game_base_5: effect('tap'),
  game_base_6: effect('wrong'),
  game_base_7: effect('done'),

  snd_click: effect('click'),
  snd_paint: effect('brush', { loop: true, loud: -26 }),
  snd_bomb: effect('bang'),
  snd_replay: effect('again'),
  sns_time: effect('tick'),
  twinkle: effect('twinkle'),
}

// A song greets before the game, steps back while the child plays, and celebrates at the end.
const greeting = song => tune(song)
const playing = song => tune({ ...song, lead: ['marimba', null, 'flute', null], verses: 4, loud: -22 })
const celebrating = song => tune({ ...song, mood: 'victory' })

const kinds = { job: songs.work, habit: songs.everyday, english: songs.hello, color: songs.rainbow, repair: songs.tools }

const music = {
  mirel: {
    game_intro: greeting(songs.friends),
    korean_intro: greeting(songs.letters),
    play0: playing(songs.stroll),
    play1: playing(songs.morning),
    end: celebrating(songs.friends),
  },
  bexa: {
    play0: playing(songs.town),
    ...Object.fromEntries(Object.entries(kinds).flatMap(([kind, song]) => [
      [`intro_${kind}`, greeting(song)], [`play_${kind}`, playing(song)], [`end_${kind}`, celebrating(song)],
    ])),
  },
}

const spoken = lang => ({
  'narr/sketch': voice(lang('손가락으로 쓱쓱 문질러 보세요!', 'Rub it with your finger!')),
  'narr/hidden': voice(lang('숨은 그림을 찾아 보세요!', 'Find the hidden pictures!')),
  'narr/wrong': voice(lang('서로 다른 곳을 찾아 보세요!', 'Find what is different!')),
  'narr/sticker': voice(lang('스티커를 제자리에 붙여 주세요!', 'Put the stickers where they belong!')),
  'narr/jigsaw': voice(lang('퍼즐 조각을 맞춰 보세요!', 'Put the puzzle together!')),
  'character/mirel_bomb': voice(lang('펑! 괜찮아, 다시 해 보자!', "Boom! That's okay, let's try again!"), 'mirel'),
})

const files = (folder, sounds) => Object.fromEntries(Object.entries(sounds).map(([name, sound]) => [`${folder}/${name}.mp3`, sound]))

export default {
  files: lang => ({
    ...files('sound', {
      main_intro: tune(songs.curtain),
      // Some games look for these here, not in their theme's folder.
      ...Object.fromEntries(['snd_paint', 'game_base_2', 'game_base_3', 'game_base_5', 'game_base_7'].map(name => [name, answers[name]])),
      snd_good_1: voice('Wow!', 'bexa'),
      snd_good_2: voice('Yay!', 'valo'),
      snd_good_3: voice('Woo-hoo!', 'kelpo'),
    }),
    ...['mirel', 'bexa'].reduce((all, theme) => ({
      ...all,
      ...files(`sound/${theme}/common`, { ...answers, ...music[theme] }),
      ...files(`sound/${theme}/${lang}`, spoken(lang)),
    }), {}),
  }),
}

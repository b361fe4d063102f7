// What is heard all over the app: answers to a finger, the music of each kind of game, the narrator of the small layers.
import { aside, effect, filesOf, songs, tune, underWords, voice } from '../kit.mjs'

// It answers all over the app, and each bubble that pops in a song's concert: so it is short, or nobody would hear the words.
const glint = effect(({ notes, soften, rate }) => soften(notes('glockenspiel', 0.06, 96, 100, 103).slice(0, 0.4 * rate), 0, 0.28), { loud: -29 })

const answers = {
  ui_base_1: effect('pop'),
  ui_base_2: effect('drop'),
  ui_base_3: effect('slide'),
  ui_base_4: glint,
  ui_base_5: effect('whee'),
  ui_base_6: effect('boing'),
  ui_base_7: effect('chime'),
  ui_base_10: effect('quit'),

  game_base_1: effect('countdown'),
  game_base_2: effect('ask', underWords),
  game_base_3: effect('card', { loud: -31 }),   // the card says its name at the same time
  game_base_4: effect('fanfare'),
  game_base_5: effect('tap', underWords),
  game_base_6: effect('wrong'),
  game_base_7: effect('done', { loud: -31 }),   // a card often says its name at the same time
  game_base_8: effect('pop', underWords),
  game_base_9: effect('bump', underWords),
  game_base_10: effect('boing'),   // some games mean a slip by it, others a joy

  snd_click: effect('click'),
  snd_jump: effect('jump', underWords),
  snd_move: effect('monster', { seconds: 4, loud: -26 }),   // a truck sets off
  snd_chime_1: effect('chime'),
  snd_paint: effect('brush', { loop: true, loud: -26 }),
  snd_bomb: effect('bang'),
  snd_replay: effect('again'),
  sns_time: effect('tick'),
  twinkle: effect('twinkle', underWords),
}

// It goes on for as long as somebody walks.
const walking = effect('steps', { loop: true, loud: -26 })

const effects = (table, how) => filesOf(Object.keys(table), name => ({ [name]: effect(table[name], how) }))

// The later songs end to these tunes, which go round for as long as the picture stays.
const ofSongs = {
  ending_1: tune({ key: 'C', mood: 'playful', verses: 1, chords: '1 | 4 1 | 2 | 5 | 1 | 4 | 5 | 1',
    melody: '1 3 5 3 | 4 6 5 - | 4 3 2 4 | 3 2 5 - | 1 3 5 1^ | 6 4 6 - | 5 4 3 2 | 1 - - -' }),
  ending_2: tune({ key: 'F', mood: 'victory', verses: 1, chords: '1 | 1 | 4 | 5 | 1 | 4 | 1 5 | 1',
    melody: '1 1 3 5 | 1^ - 5 - | 6 6 4 6 | 5 - 2 - | 3 3 5 3 | 4 5 6 - | 5 3 4 2 | 1 - - -' }),
  se_fart: effect('toot', { seconds: 0.3 }),
  // A little truck's engine: each sound runs into the next, which comes 0.35 s later.
  se_step: effect(({ chug, soften }) => soften(chug(20, 0.42, { cylinders: 3, metres: 0.3, open: 1500 }), 0.06, 0.07), { loud: -30 }),
}

// The base of the runs serves both themes. The motor is heard while somebody sets off, under the narrator's first words.
const inARun = {
  'rungame/snd_move': effect('engine', { seconds: 8, turns: [17, 60, 35, 70, 60, 65, 60, 65], loud: -27 }),
  ...effects({ 'rungame/snd_bomb': 'bang', 'rungame/snd_rotate': 'whee' }),
}

// What only the games of one theme ask for.
const noises = {
  mirel: { ...ofSongs, se_walking: walking, ...effects({
    ui_base_1_1: 'pop', ui_button_clicked: 'click', ui_button_clicked_1: 'tap', se_btn_3: 'tap', se_btn_wrong_1: 'wrong',
    snd_btn_fail: 'wrong',
    se_game_base_2: 'ask', se_success: 'done', se_item_get: 'sparkle', se_magic_1: 'twinkle', se_chime_1: 'chime', chime: 'chime',
    intro_score_up: 'sparkle', intro_score_finish: 'fanfare', snd_crap: 'cheer',
    se_foot_small: 'step', snd_foot_0: 'step', se_foot_big_1: 'bump',
    jump_0: 'jump', bound_0: 'boing', crash: 'bump', aggro: 'ask', se_water_flow_3: 'splash',
    crutain: 'slide', fadeout_0: 'whoosh', se_scene_change_2: 'whoosh', se_close_down: 'drop', se_down_long: 'quit',
  }), ...inARun },
  bexa: { ...effects({
    snd_jumg: 'jump', snd_run_spring: 'boing', intro_score_up: 'sparkle', intro_score_finish: 'fanfare',
    'rungame/snd_run_spring': 'boing', 'rungame/snd_run_star_big': 'sparkle', 'rungame/snd_run_tire': 'bump',
  }), ...effects({ 'rungame/snd_run_star_small': 'tap' }, underWords), ...inARun },
}

// Mirel's friends cheer, laugh and are sorry, often while a card or the narrator speaks. It is the same in both languages: by
// name, and by the songs' two numberings.
const friends = ['mirel', 'dabu', 'fennic', 'gavi', 'hulm', 'sisel', 'nemt', 'kukku', 'wobin']
const numbered = ['mirel', 'dabu', 'gavi', 'sisel', 'fennic', 'hulm', 'child', 'dabu', 'rabbit']
const cheering = ['hulm', 'dabu', 'gavi', 'sisel', 'mirel', 'fennic', 'child', 'kukku', 'rabbit']
const [cheer, laugh, sigh] = ['Yahoo!', 'Ha ha ha!', 'Ohh!'].map(cry => who => aside(cry, who))
const amid = cry => ({ ...cry, loud: -26 });   // up to five at once, while a song is sung
const cries = {
  ...filesOf(numbered, (who, i) => ({ [`yaho_${i}`]: cheer(cheering[i]), [`smile_${i}`]: amid(laugh(who)), [`fail_${i}`]: amid(sigh(who)) })),
  ...filesOf(friends, who => ({
    [`character/${who}_yaho`]: cheer(who), [`character/${who}_smile`]: laugh(who), [`character/${who}_cry`]: sigh(who),
    [`character/${who}_thanks`]: cheer(who),
    [`se_${who}_yaho`]: cheer(who), [`se_${who}_laugh`]: laugh(who), [`se_${who}_eat`]: aside('Mmm!', who),
  })),
  se_hulm_eat_03: aside('Mmm!', 'hulm'),
  se_sisel: sigh('sisel'),
}

const friendsSay = lang => filesOf(friends, (who, i) => {
  const thanks = lang('고마워!', 'Thank you!')
  return {
    [`character/${who}_yaho`]: aside(lang('야호!', 'Yahoo!'), who),
    [`character/${who}_smile`]: aside(lang('하하하!', 'Ha ha ha!'), who),
    [`character/${who}_cry`]: aside(lang('아이고!', 'Oh no!'), who),
    [`character/${who}_thanks`]: aside(thanks, who),               // several at once
    [`character/thanks_${i}`]: voice(thanks, numbered[i]),
  }
})

// A song greets before the game, steps back while the child plays, and celebrates at the end.
const greeting = song => tune(song)
const playing = song => tune({ ...song, lead: ['marimba', null, 'flute', null], verses: 4 })
const celebrating = song => tune({ ...song, mood: 'victory' })

const kinds = { job: songs.work, habit: songs.everyday, english: songs.hello, color: songs.rainbow, repair: songs.tools }

const music = {
  mirel: {
    game_intro: greeting(songs.friends),
    korean_intro: greeting(songs.letters),
    play0: playing(songs.stroll),
    play1: playing(songs.morning),
    music: playing(songs.meadow),
    game_song_7: tune({ ...songs.stroll, mood: 'driving' }),
    end: celebrating(songs.friends),
  },
  bexa: {
    play0: playing(songs.town),
    play_color_dance: tune({ ...songs.rainbow, mood: 'driving' }),
    ...Object.fromEntries(Object.entries(kinds).flatMap(([kind, song]) => [
      [`intro_${kind}`, greeting(song)], [`play_${kind}`, playing(song)], [`end_${kind}`, celebrating(song)],
    ])),
  },
}

const spoken = lang => ({
  'narr/sketch': voice(lang('손가락으로 쓱쓱 문질러 보세요!', 'Rub it with your finger!')),
  'narr/hidden': voice(lang('숨은 그림을 찾아 눌러요!', 'Tap the hidden pictures!')),
  'narr/wrong': voice(lang('서로 다른 곳을 눌러 보세요!', 'Tap what is different!')),
  'narr/sticker': voice(lang('스티커를 끌어다 붙여 주세요!', 'Drag the stickers to their places!')),
  'narr/jigsaw': voice(lang('조각을 끌어서 맞춰 봐요!', 'Drag the pieces into place!')),
  'character/mirel_bomb': voice(lang('펑! 괜찮아, 다시 해 보자!', "Boom! That's okay, let's try again!"), 'mirel'),
})

// The narrator of songs and habits
const told = lang => ({
  'narr/intro_narr_1': voice(lang('노래를 들으며 톡톡 눌러 보세요!', 'Listen to the song, and tap along!')),
  'narr/narr_1': voice(lang('어디에 숨을까요? 그림자와 똑같은 그림을 눌러요!', 'Where shall we hide? Tap the picture that fits the shadow!')),
  'narr/narr_2': voice(lang('꼭꼭 숨은 친구들을 찾아 눌러요!', 'Tap the friends who are hiding!')),
  'narr/se_bubble_narr': voice(lang('비누 거품을 내 보세요!', 'Make lots of bubbles with the soap!')),
  'narr/se_water_narr': voice(lang('물로 깨끗이 헹궈 주세요!', 'Rinse it clean with water!')),
  'narr/se_towel_narr': voice(lang('수건으로 닦아 주세요!', 'Now dry it with the towel!')),
})

const files = (folder, sounds) => Object.fromEntries(Object.entries(sounds).map(([name, sound]) => [`${folder}/${name}.mp3`, sound]))

export default {
  files: lang => ({
    ...files('sound', {
      main_intro: tune({ ...songs.hooray, loud: -25 }),
      // Some games look for these here, not in their theme's folder.
      ...Object.fromEntries(['snd_paint', 'game_base_2', 'game_base_3', 'game_base_5', 'game_base_7'].map(name => [name, answers[name]])),
      // These follow a stage's own narration, and have no language: a call to begin, without words.
      ...filesOf(['sketch', 'hidden', 'wrong', 'sticker', 'jigsaw'], kind => ({ [`narr/${kind}`]: effect('ask') })),
      ...filesOf(['ui_base_2', 'snd_click', 'game_base_6'], name => ({ [`commonAll/common/${name}`]: answers[name] })),
      snd_good_1: voice('Ooh!', 'bexa'),
      snd_good_2: voice('Yahoo!', 'valo'),
      snd_good_3: voice('Woo-hoo!', 'kelpo'),
    }),
    ...['mirel', 'bexa'].reduce((all, theme) => ({
      ...all,
      ...files(`sound/${theme}/common`, { ...answers, ...noises[theme], ...music[theme] }),
      ...files(`sound/${theme}/${lang}`, spoken(lang)),
    }), {}),
    ...files('sound/mirel/common', cries),
    ...files(`sound/mirel/${lang}`, { ...friendsSay(lang), ...told(lang) }),
  }),
}

// The texts that screens show, by dictionary and key: Korean, English.
import { escaped } from '../kit.mjs'

const confirm = { confirm: ['확인', 'OK'], cancel: ['취소', 'Cancel'] }
const yesNo = { no: ['아니요', 'No'], yes: ['네', 'Yes'] }
const failed = {
  failed_network: ['인터넷에 연결할 수 없어요.\n연결을 확인하고 다시 해 주세요.', 'There is no connection.\nPlease check it and try again.'],
  failed_file: ['파일을 저장하지 못했어요.\n남은 공간을 확인해 주세요.', 'The files could not be saved.\nPlease check the free space.'],
  damaged_pack: ['내려받은 파일이 손상되었어요.\n잠시 뒤에 다시 해 주세요.', 'The download is damaged.\nPlease try again later.'],
}
const busy = { cannot_execute: ['지금은 내려받는 중이에요.\n조금만 기다려 주세요.', 'Something is downloading.\nPlease wait a little.'] }
const numbered = (key, ...texts) => Object.fromEntries(texts.map((text, i) => [`${key}_${i}`, text]))

const dictionaries = {
  strings_logo: {
    ...confirm, ...yesNo, ...failed,
    server_login: ['친구들을 부르고 있어요...', 'Calling our friends...'],
    private: ['이용 약관과 개인정보 수집·이용에\n동의하시나요?', 'Do you agree to the terms of use\nand the privacy policy?'],
    disagree: ['동의 안 함', 'No'], agree: ['동의', 'I agree'],
    init_res: ['놀이터를 꾸미고 있어요', 'Getting the playground ready'],
    check_story: ['새 동화를 찾고 있어요...', 'Looking for new stories...'],
    check_data: ['장난감을 세고 있어요...', 'Counting the toys...'],
    login_success: ['자, 이제 놀아요!', 'Let\'s play!'],
    name: ['봄이', 'Robin'],
    new_version_1: ['새 버전이 나왔어요.\n업데이트한 뒤에 놀 수 있어요.', 'There is a new version.\nPlease update to go on playing.'],
    new_version_2: ['새 버전이 나왔어요.\n지금 업데이트할까요?', 'There is a new version.\nUpdate now?'],
    error_select_character: ['함께 놀 친구를 골라 주세요.', 'Please choose a friend to play with.'],
    privacy_title_1: ['보호자께: 이용 약관', 'Adults: terms of use'], privacy_title_2: ['보호자께: 개인정보', 'Adults: your privacy'],
    privacy_link: ['자세히 보기', 'Read it'],
  },
  strings_popup: {
    ...confirm, ...failed, ...busy,
    warning_add_slot: ['새 친구 자리를 만들까요?', 'Make room for a new character?'],
    cannot_delete: ['내려받는 중에는 지울 수 없어요.', 'It can\'t be deleted while it downloads.'],
    confirm_delete_char: ['이 캐릭터를 지울까요?', 'Delete this character?'],
    confirm_delete_theme: ['이 놀이터를 지울까요?', 'Delete this playground?'],
    atleast_one: ['캐릭터는 하나 이상 있어야 해요.\n사진과 목소리만 지울까요?', 'You need at least one character.\nDelete its photos and voices?'],
    download_complete: ['새로 생겼어요! 이제 마음껏 써요!', 'It\'s yours now. Have fun!'],
    notyet: ['아직 준비하고 있어요.\n조금만 기다려 주세요!', 'This is not ready yet.\nPlease come back soon!'],
    confirm_exit: ['그만 꾸밀까요?\n저장한 사진만 남아요.', 'Leave this frame?\nOnly saved photos are kept.'],
    failed_save: ['저장하지 못했어요.', 'It could not be saved.'],
    cannot_name: ['이 이름은 쓸 수 없어요.', 'This name can\'t be used.'],
    confirm_autoplay: ['이어서 놀기를 켤까요?', 'Play games one after another?'],
    special_character: ['이름에 기호는 쓸 수 없어요.', 'Names can\'t have special characters.'],
    confirm_movieplay: ['놀이 전에 영상을 보여 줘요.', 'A video is shown before the game.'],
  },
  strings_game: {
    ...yesNo,
    return_main: ['놀이를 그만할까요?', 'Stop playing this game?'],
    ask_exit: ['집으로 갈까요?', 'Shall we go home?'],
  },
  strings_story: {
    read_book: ['동화 읽기', 'Read it'], confirm_exit: ['다른 동화를 고를까요?', 'Choose another story?'],
    bachim: ['이', ''],   // follows a name that ends in a consonant
  },
  strings_theme_myroom: {
    ...yesNo,
    char_status: ['내 캐릭터', 'My character'], visible: ['나와요', 'Playing'], invisible: ['숨어요', 'Hiding'],
    ...numbered('status', ['방긋', 'Smiling'], ['기뻐요', 'Happy'], ['슬퍼요', 'Sad'], ['화나요', 'Angry'], ['깜짝', 'Surprised']),
    ...numbered('grade', ['아들', 'Son'], ['딸', 'Daughter'], ['아빠', 'Dad'], ['엄마', 'Mum'], ['할아버지', 'Grandpa'], ['할머니', 'Grandma'], ['친구', 'Friend']),
    ...numbered('name', ['봄이', 'Robin'], ['콩이', 'Rowan'], ['별이', 'Sunny'], ['하늘', 'Sky']),
    input_grade: ['누구일까요?', 'Who is this?'], input_voice: ['누르고 말해 보세요', 'Tap, then speak'],
    register_again: ['이 기능을 사용하기 위해선 얼굴을 다시 등록하셔야 합니다! 얼굴을 다시 등록하러 갈까요?',
      'In order to use this function, you need to register your face again! Should I go register my face again?'],
  },
  strings_shop: {
    ...confirm,
    downloading: ['내려받고 있어요...', 'Downloading...'], ask_theme: ['이 놀이터를 받을까요?', 'Would you like this playground?'],
  },
  strings_photozone: {
    select_face: ['어떤 얼굴로 할까요?', 'Choose a face'], change_char: ['다른 캐릭터', 'Someone else'],
    save_complete2: ['찰칵! 사진첩에 저장했어요.', 'Click! It is in your pictures now.'], close: ['닫기', 'Close'],
  },
  strings_theme: {
    ...confirm, ...busy,
    wifi_download: ['와이파이에 연결되어 있지 않아요.\n모바일 데이터로 내려받을까요?', 'There is no Wi-Fi.\nDownload over mobile data?'],
    input_review: ['보호자께: 아이가 즐겁게 놀고 있나요?\n후기를 남겨 주세요.', 'Adults: does your child like it?\nYou can leave a review.'],
    not_like: ['나중에', 'Later'], like: ['좋아요', 'Sure!'],
    cannot_change_theme: ['아직 다른 놀이터가 없어요.', 'There is no other playground yet.'],
    confirm_exit: ['그만 놀까요?', 'Stop playing?'], exit: ['나가기', 'Leave'],
    set_voice: ['이 친구에게 내 목소리를 줄까요?\n목소리는 이 기기에만 남아요.', 'Give this friend your voice?\nIt stays on this device.'],
    go_shop: ['상점', 'Shop'], go_download: ['받기', 'Get it'], go_game: ['놀기', 'Play'], go_story: ['읽기', 'Read'],
    change_language: ['언어를 영어로 바꿀까요?', 'Change the language to Korean?'],
    info_email_title: ['문의', 'Contact'], info_email_contents: ['궁금한 점이 있나요?', 'Do you have a question?'],
    email_request: ['물어보기', 'Ask'],
    lock_start: ['어른만 할 수 있어요.\n', 'For grown-ups only:\ntap the '],
    lock_1: ['빨간 하트를', 'red heart'], lock_2: ['노란 별을', 'yellow star'], lock_3: ['초록 나뭇잎을', 'green leaf'],
    lock_end: ['번 눌러 주세요.', ' times.'], failed_lock: ['어른과 함께 다시 해 보세요.', 'Please ask a grown-up.'],
  },
}

// The same in both themes
const faceEditor = {
  ...confirm, ...yesNo,
  apply_all: ['모든 얼굴에', 'All faces'],
  basic: ['방긋', 'Smiling'], happy: ['기뻐요', 'Happy'], sad: ['슬퍼요', 'Sad'], angry: ['화나요', 'Angry'], surprised: ['깜짝', 'Surprised'],
  color: ['색깔', 'Colour'], top: ['이마', 'Forehead'], bottom: ['볼', 'Cheeks'], expression: ['표정', 'Expression'],
  quest_exit: ['저장하지 않고 나갈까요?', 'Leave without saving?'],
  reset: ['꾸미기 전으로 되돌릴까요?', 'Undo what you have changed?'], reset_complete: ['되돌렸어요.', 'All undone.'],
  do_save_face: ['이 얼굴로 저장할까요?', 'Keep these faces?'], save_face: ['멋진 얼굴을 저장했어요!', 'Your new faces are saved!'],
  failed_save: ['저장하지 못했어요.\n남은 공간을 확인해 주세요.', 'The faces could not be saved.\nPlease check the free space.'],
}

const dictionary = (texts, lang) =>
  `<?xml version="1.0" encoding="UTF-8"?>\n<dict>\n${Object.entries(texts).map(([key, both]) => `  <key>${key}</key><string>${escaped(lang(...both))}</string>\n`).join('')}</dict>\n`

export default {
  files: lang => Object.fromEntries(['mirel', 'bexa'].flatMap(theme =>
    Object.entries(dictionaries).map(([name, texts]) => [`xml/${theme}/${lang}/${name}.xml`, dictionary(texts, lang)]))
    .concat([[`xml/commonAll/${lang}/strings_custom.xml`, dictionary(faceEditor, lang)]])),
}

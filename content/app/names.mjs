// Children's names, as games call them and stories tell of them. The host says the others with a machine's voice.
import { voice } from '../kit.mjs'
import { endsInConsonant } from '../kit/sound/korean.mjs'
import { particles } from '../kit/sound/recordings.mjs'

const korean = `
  가은 강민 건 건우 건호 결 경민 규리 규민 기현 나래 나연 나윤 나은 나현 다연 다온 다윤 다은 다인 다현 단우 도아 도연 도윤 도준
  도하 도현 도훈 동욱 동하 동현 라온 라희 로아 로운 로이 루아 리아 미소 민규 민서 민석 민성 민아 민우 민재 민주 민준 민지 민찬
  민혁 민호 별 별이 보라 보민 봄 봄이 사랑 상우 서아 서연 서영 서우 서윤 서율 서준 서진 서현 서희 선우 성민 성우 성준 성현 세아 세은
  세준 세희 소민 소윤 소율 소은 소희 솔 수민 수빈 수아 수연 수진 수혁 수현 수호 슬기 승민 승아 승우 승원 승준 승현 시아 시연 시온
  시우 시원 시윤 시율 시은 시현 시후 아름 아린 아영 아윤 아인 연서 연아 연우 영민 영준 예나 예린 예림 예서 예성 예슬 예원 예은
  예준 예지 예진 예찬 우빈 우주 우진 유나 유리 유빈 유이 유주 유준 유진 유찬 유하 윤 윤서 윤아 윤우 윤재 윤호 율 은결 은서 은성 은영
  은우 은재 은지 은찬 은채 은혜 은호 이나 이든 이서 이안 이준 이현 재민 재우 재원 재윤 재이 재현 정민 정우 정현 주아 주안 주원
  주호 주희 준 준서 준성 준수 준영 준우 준혁 준호 준희 지민 지성 지수 지아 지안 지영 지완 지우 지원 지유 지윤 지율 지은 지한 지현
  지호 지환 지후 지훈 진우 진호 찬 찬우 채아 채원 채윤 채은 채이 콩이 태경 태민 태양 태오 태윤 태이 태현 태훈 태희 하나 하늘 하람 하린
  하민 하연 하영 하온 하윤 하율 하은 하준 하진 한결 현서 현수 현우 현주 현준 혜원 혜진`

const english = `
  Aaliyah Aaron Abigail Adam Addison Adeline Adrian Aiden Alex Alexander Alfie Alice Allison Amber Amelia Amy Andrew Angel Anna
  Anthony Archie Aria Ariana Arthur Asher Athena Aubrey Audrey Aurora Austin Autumn Ava Avery Axel Ayla Bean Beau Bella Ben Benjamin
  Bennett Blake Brian Brooklyn Brooks Caleb Cameron Camila Caroline Carson Carter Charles Charlie Charlotte Chase Chloe Christian
  Christopher Claire Clara Cole Colton Connor Cooper Cora Daisy Daniel David Delilah Dominic Dylan Easton Eden Eleanor Elena Eli Eliana
  Elias Elijah Elizabeth Ella Ellie Eloise Elsie Emery Emilia Emily Emma Eric Erin Ethan Eva Evan Evelyn Everett Everleigh Everly
  Evie Ezekiel Ezra Faith Felix Finn Florence Freddie Freya Gabriel Gabriella Gavin Genesis George Gianna Grace Grayson Greyson
  Hadley Hailey Hannah Harper Harry Hazel Heidi Henry Holly Hope Hudson Hugo Hunter Ian Iris Isaac Isabella Isaiah Isla Ivy Jack
  Jackson Jacob Jade James Jameson Jane Jason Jaxon Jayden Jenny Jeremiah Jessica John Jonathan Jordan Jose Joseph Josephine
  Joshua Josiah Joy Jude Julia Julian Julie Juniper Justin Kai Kate Katie Kennedy Kevin Kinsley Kyle Landon Laura Layla Leah
  Leilani Leo Leonardo Levi Liam Liliana Lillian Lily Lincoln Lisa Logan Luca Lucas Lucy Luke Luna Lydia Lyla Madeline
  Madelyn Madison Maeve Maria Mark Mary Mason Mateo Matilda Matthew Maverick Max Maya Megan Melody Mia Micah Michael Mila Miles Millie
  Mina Molly Naomi Natalia Natalie Nathan Nevaeh Nicholas Nicole Nina Noah Nolan Nora Nova Oliver Olivia Oscar Owen Paisley Parker
  Paul Penelope Peter Phoebe Piper Poppy Quinn Rachel Raelynn Ray Rebecca Riley Robert Robin Roman Rory Rose Rosie Rowan Ruby Ryan Rylee Sadie
  Sam Samantha Samuel Santiago Sarah Savannah Scarlett Sean Sebastian Serenity Silas Simon Sky Skylar Sofia Sophia Sophie Stella
  Summer Sunny Theo Theodore Thomas Tim Tina Tobias Toby Tom Tyler Valentina Victoria Violet Vivian Waylon Wendy Wesley Weston William Willow
  Wyatt Xavier Yuna Zachary Zane Zara Zoe Zoey
  Aarav Ahmed Aisha Ali Amara Amina Amir Arjun Fatima Ibrahim Imani Jamal Malik Mariam Maryam Mei Mohammad Mohammed Muhammad Musa Omar Priya Yusuf
  Zainab`

const listed = names => names.trim().split(/\s+/)

/** 하늘, 하늘아, 하늘이, 하늘이가, ... */
const formsOf = name => {
  const [call, rest] = endsInConsonant(name) ? ['아', '이'] : ['야', '']
  return [name, name + call, ...['', ...particles].map(particle => name + rest + particle)]
}

// What a character says where there is no microphone.
const greetings = ['안녕', '같이 놀자', '신난다', 'Hello', "Let's play", 'Hooray']

// The narrator says them; their recordings have a folder of their own.
const said = text => ({ ...voice(text), who: 'names' })

export default {
  files: () => Object.fromEntries([...listed(korean).flatMap(formsOf), ...listed(english), ...greetings].map(text => [`names/${text.toLowerCase()}.mp3`, said(text)])),
}

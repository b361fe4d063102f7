// The web service: who plays, what is new, what the shop has, and whether a pack is still current.
import { randomUUID } from 'node:crypto'
import { existsSync, mkdirSync, readFileSync, renameSync, writeFileSync } from 'node:fs'
import { dirname } from 'node:path'
import { setTimeout as wait } from 'node:timers/promises'

/** A login's "mode"; 1 requires and 2 offers a new version. */
const welcome = 3
const mostSlots = 1000
const mostPlayers = 1000, longestId = 100
const longestAbsence = 365 * 24 * 3600_000   // in milliseconds: as the privacy pages promise

const themeOf = ask => (ask.theme === 'bexa' ? 'bexa' : 'mirel')
const langOf = ask => (ask.lang === 'kr' ? 'kr' : 'en')

/** The shop's shelves, by "sw": where the packs lie, how the names of each subject begin, and what is told of each. */
const shelves = [
  { folder: () => 'mibe/common_shop/body', subjects: ['a', 'b', 'c', 'd'], perPage: 5, about: [0, 0, 0, 0, 0, 0] },
  { folder: ask => `mibe/${themeOf(ask)}/shop/${langOf(ask)}/theme`, subjects: [''], perPage: 3, about: [0, 0] },
  { folder: ask => `mibe/${themeOf(ask)}/shop/photo`, subjects: ['1', '2', '3'], perPage: 6, about: [0] },
]

/** What can be asked, and what answers it. Plain answers come without an envelope. */
export const endpoints = {
  '/common/login_member.php': { method: 'POST', call: 'login' },
  '/common/set_push.php': { method: 'POST', call: 'setPush' },
  '/common/get_story_version.php': { method: 'GET', call: 'storyVersion' },
  '/common/get_shop_list.php': { method: 'POST', call: 'shopList' },
  '/common/consume_candy.php': { method: 'POST', call: 'isOutdated', plain: true },
  '/ssl_version.html': { method: 'GET', call: 'sslVersion', plain: true },
}

/** An error that is the client's. */
export const refuse = (status, why) => Object.assign(new Error(why), { status })

/** Of two parameters with one name the first counts: a pack's "ver" stands before the app's. */
export const parametersOf = body => Object.fromEntries([...new URLSearchParams(body)].reverse())

/** Where the packs lie whose versions can be asked for, by "category": games, stories, and playgrounds, of which the first isn't for sale. */
const versioned = [
  ({ subject, sw }) => `game/game${+subject}_${+sw}`,
  ({ subject, sw }) => `storyTTS/story${+subject}_${+sw}`,
  ask => `${+ask.subject ? `shop/${langOf(ask)}/theme` : 'playground'}/theme${+ask.subject}`,
]
export const packAskedFor = ask => (versioned[ask.category] ?? versioned[0])(ask)

/** After a damaged file everybody is new: what a child has made lies on its device, which tells its last character, too. */
function playersIn(file) {
  try {
    return new Map(JSON.parse(readFileSync(file)).map(([id, { slot = 0, seen = Date.now() }]) => [id, { slot, seen }]))
  } catch (error) {
    console.error(`${file} can't be read, so nobody is known: ${error.message}`)
    return new Map()
  }
}

export class Service {
  /** `content` is what the content host has; `file` remembers the players, if they shall be remembered. */
  constructor({ content, news, file }) {
    Object.assign(this, { content, news, file })
    this.players = file && existsSync(file) ? playersIn(file) : new Map()
  }

  /** `root` is the address of the content host, for links to its pictures. */
  async reply({ call, plain }, ask, root) {
    const result = await this[call](ask, root)
    return plain ? String(result) : JSON.stringify({ common: { status_info: this.news.status ?? { active: 1 } }, result })
  }

  /** A device that comes for the first time, or after a year, hears only "1", and asks again. */
  login(ask, root) {
    const id = ask.id || ask.nid || randomUUID()
    if (id.length > longestId) throw refuse(400, 'That is too long.')
    for (const [other, { seen }] of this.players) if (seen < Date.now() - longestAbsence) this.players.delete(other)
    const player = this.players.get(id), said = Number(ask.slot)   // its last character; a new installation gets it from here
    const slot = Math.max(player?.slot ?? 0, Number.isInteger(said) && said < mostSlots ? said : 0)
    this.remember(id, slot)
    if (!player) return 1
    const { news } = this, theme = themeOf(ask), link = path => (path ? root + path : '')
    return {
      mode: news.update && ask.ver !== news.update.version ? news.update.mode : welcome,
      msg: '',
      id,
      slot,
      att: news.announcement,
      milliseconds: Date.now(),
      new_game: news.new_game[theme],
      new_story: news.new_story[theme],
      order_game_list: news.games.map(String),   // ten for both themes: each shows those that it has
      order_story_list: news.stories[theme].map(String),
      youtube_info: {
        youtube_key: news.video?.key ?? '',
        youtube_kind: news.video?.kind ?? 0,
        youtube_thumb: link(news.video?.picture),
      },
      ...(news.promotion && { scheme: { imgName: news.promotion.picture, packageName: news.promotion.package } }),
      popup: news.notices.map(({ kr, en, ...notice }) => ({ ...notice, kr_img_path: link(kr), en_img_path: link(en) })),
    }
  }

  /** It pushes no messages, and keeps no token. */
  setPush() { return 1 }

  storyVersion() {
    return this.content.version('mibe/story_thumb210914.zip')
  }

  sslVersion() {
    return this.content.version('ssl.zip')
  }

  async isOutdated(ask) {
    const pack = `mibe/${themeOf(ask)}/${packAskedFor(ask)}.zip`
    // A checksum, which doesn't grow: any other is outdated. After an update it takes a moment to work out, and the app waits only four
    // seconds: then it would open an old pack for a new game. So what isn't known by then is outdated, too, but for a playground.
    const version = this.content.version(pack), isPlayground = ask.category === '2'
    const known = await (isPlayground ? version : Promise.race([version, wait(3000, 'unknown', { ref: false })]))
    return known && known !== Math.max(+ask.ver, 1) ? 1 : 0
  }

  /** The shop has what the content host has. A file beside a piece of clothing tells where its face goes. */
  async shopList(ask) {
    const shelf = shelves[ask.sw], first = shelf?.subjects?.[ask.subject]
    if (typeof first !== 'string') return { total: 0, list: [] }

    const folder = shelf.folder(ask), files = await this.content.list(folder)
    const names = files
      .filter(file => file.startsWith(first) && file.endsWith('.zip'))
      .map(file => file.slice(0, -'.zip'.length))
      .sort(new Intl.Collator('en', { numeric: true }).compare)
    const about = async name => (files.includes(`${name}.json`) ? JSON.parse(await this.content.read(`${folder}/${name}.json`)) : shelf.about)
    const start = ask.page * shelf.perPage
    return {
      total: Math.ceil(names.length / shelf.perPage),
      list: await Promise.all(names.slice(start, start + shelf.perPage).map(async name => [name, ...await about(name)])),
    }
  }

  /** Writes a new file and renames it, so that there is always a whole one. Of too many players, the one who was here longest ago is forgotten. */
  remember(id, slot) {
    this.players.delete(id)
    this.players.set(id, { slot, seen: Date.now() })
    if (this.players.size > mostPlayers) this.players.delete(this.players.keys().next().value)
    if (!this.file) return
    const aside = `${this.file}.${process.pid}`
    try {
      mkdirSync(dirname(aside), { recursive: true })
      writeFileSync(aside, JSON.stringify([...this.players], null, 2), { mode: 0o600 })
      renameSync(aside, this.file)
    } catch (error) {   // the request is answered all the same
      console.error(`The players are remembered only until the end: ${error.message}`)
    }
  }
}

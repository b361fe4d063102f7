// The small pictures that the app fetches when it starts: the cover of each story, and the picture of the video.
import { readdirSync } from 'node:fs'
import { friend, knob, paints, picture, place, road, signs, standing, vehicle } from '../kit.mjs'
import { recipeIn, unlessItFails } from './other.recipes.mjs'

const themes = ['mirel', 'bexa'], shelves = new URL('../stories/', import.meta.url)
const manuscripts = readdirSync(shelves).filter(name => themes.includes(name))
  .flatMap(theme => readdirSync(new URL(theme, shelves)).filter(file => /^[^.]+\.mjs$/.test(file)).map(file => `${theme}/${file}`))
const stories = await Promise.all(manuscripts.map(file => recipeIn(import(new URL(file, shelves)))))

const video = picture(480, 270, place(road(1024, 576, { pavement: 190 }), 0, 0, { size: 480 / 1024 }), standing(friend('mirel'), 100, 250, 0.66, 'wave'),
  standing(vehicle('bexa'), 380, 250, 0.62, 'wave'), place(knob(96, paints.plain, signs.play('#ffffff')), 192, 87))

export default [
  {
    pack: 'mibe/story_thumb210914.zip',
    files: lang => {
      const covers = stories.flatMap(story => unlessItFails(() => ({ version: story.version, thumbnail: story.thumbnail(lang) })) ?? [])
      // The app fetches the covers again when this number grows: with each new story, and each new cover of one. Where all change at
      // once, raise what it begins with.
      const version = covers.reduce((sum, cover) => sum + cover.version, 2)
      return Object.fromEntries([
        ...themes.map(theme => [`${theme}/${lang}/story_thumb/version.dat`, `${version}`]),
        ...covers.map(({ thumbnail }) => thumbnail),
      ])
    },
  },
  { files: () => ({ 'mibe/video_thumb.png': video }) },
]

// One door to the scenery, props, buttons and cards. Everything is a drawing (SVG text) that can be placed, grown and turned.
export * from './buildings.mjs'
export * from './buttons.mjs'
export * from './indoors.mjs'
export * from './nature.mjs'
export * from './outdoors.mjs'
export * from './props.mjs'

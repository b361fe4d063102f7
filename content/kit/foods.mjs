import { voice } from './voice.mjs'

// What is on the table in the eating games: the icon and the name in Korean and English.
// The first three are filling, then four to slurp, twenty small dishes and five fruits.
export const foods = [
  ['cooked-rice', '밥', 'Rice'], ['curry-rice', '카레', 'Curry'], ['spaghetti', '스파게티', 'Spaghetti'],

  ['steaming-bowl', '국수', 'Noodles'], ['pot-of-food', '찌개', 'Stew'], ['bowl-with-spoon', '수프', 'Soup'], ['oden', '어묵', 'Fish cakes'],

  ['broccoli', '브로콜리', 'Broccoli'], ['carrot', '당근', 'Carrot'], ['ear-of-corn', '옥수수', 'Corn'], ['potato', '감자', 'Potato'],
  ['tomato', '토마토', 'Tomato'], ['cucumber', '오이', 'Cucumber'], ['mushroom', '버섯', 'Mushroom'], ['pea-pod', '완두콩', 'Peas'],
  ['eggplant', '가지', 'Eggplant'], ['bell-pepper', '피망', 'Pepper'], ['egg', '달걀', 'Egg'], ['cheese-wedge', '치즈', 'Cheese'],
  ['fish', '생선', 'Fish'], ['fried-shrimp', '새우', 'Shrimp'], ['dumpling', '만두', 'Dumpling'], ['poultry-leg', '닭고기', 'Chicken'],
  ['meat-on-bone', '고기', 'Meat'], ['roasted-sweet-potato', '고구마', 'Sweet potato'], ['green-salad', '샐러드', 'Salad'], ['rice-ball', '주먹밥', 'Rice ball'],

  ['strawberry', '딸기', 'Strawberry'], ['grapes', '포도', 'Grapes'], ['banana', '바나나', 'Banana'], ['watermelon', '수박', 'Watermelon'], ['tangerine', '귤', 'Tangerine'],
]

/** A card says the name of its food. */
export const foodCards = lang => Object.fromEntries(foods.map(([, kr, en], i) => [`card_${i}.mp3`, voice(`${lang(kr, en)}!`)]))

/*
 * Holds the sample catalogue and what is told around it: trait labels, a campaign and
 * testimonials. Builders fill in a frame's usual values and let each entry override them,
 * children's frames going through a second layer of defaults. Entries refer to each other by plain
 * strings and ids: a trait value ties frames to categories and to the campaign, and a frame id
 * ties a testimonial to its frame. The objects are made once per process and shared, since a
 * server's catalogue copies the list but not the frames, so a change must replace a frame and not
 * write to it.
 */
import type {
  EyewearCampaign,
  EyewearFrame,
  EyewearFrameImage,
  EyewearTestimonial,
  EyewearTraitCategory,
} from '../../../src/api-sdk/fr/glasses'

/**
 * The same grey goes behind each picture unless its `look` brings another.
 */
const GROUND = '#f4f4f4'

/** The names of its pictures stand where the app gets an address. */
const image = (
  id: number,
  view: string,
  look: Partial<EyewearFrameImage> & { type: string },
): EyewearFrameImage => ({
  isClipOn: false,
  isPhotoshoot: false,
  smallUri: `frame-${id}-${view}`,
  mediumUri: `frame-${id}-${view}`,
  largeUri: `frame-${id}-${view}`,
  backgroundColor: GROUND,
  ...look,
})

/**
 * Only these four must be given; any other field of a frame may be added to replace its default.
 */
interface Look extends Partial<EyewearFrame> {
  id: number
  name: string
  colorName: string
  /**
   * A frame in two colours has both here, parted by a comma, as in '#6b3f1d,#d9a066'.
   */
  colorHex: string
}

/**
 * `own` is spread last, so whatever an entry states wins over the defaults, and arrays and objects
 * such as `traits` or `sizes` are replaced whole, not merged. The code drops accents before it
 * joins the words: 'Lune Écaille' becomes 'LUNE-ECAILLE'. Without the NFD step the accented letter
 * would stay one character, and `\W+` would turn it into a hyphen.
 */
function frame({ id, name, colorName, colorHex, ...own }: Look): EyewearFrame {
  // Read ahead of the object because three values hang on it: for 804 it is false, which leaves
  // `clipOnVtoId` null and two pictures instead of three.
  const { clipOnAvailable = true } = own
  return {
    id,
    code: `${name} ${colorName}`
      .normalize('NFD')
      .replace(/\p{Mn}/gu, '')
      .replace(/\W+/g, '-')
      .toUpperCase(),
    name,
    colorName,
    colorHex,
    groupCode: null,
    price: 89,
    status: 'available',
    forKid: false,
    brandName: 'Eco',
    description: 'Une monture ronde et légère.',
    material: 'Acétate',
    manufacturingCountry: 'Italie',
    sizes: { lenseWidth: 48, bridgeWidth: 20, armLength: 145 },
    traits: ['size_medium'],
    clipOnAvailable,
    vtoId: `vto-${id}`,
    clipOnVtoId: clipOnAvailable ? `vto-${id}c` : null,
    images: [
      image(id, 'front', { type: 'front' }),
      image(id, 'side', { type: 'side' }),
      ...(clipOnAvailable ? [image(id, 'clip-on', { type: 'front', isClipOn: true })] : []),
    ],
    ...own,
  }
}

/**
 * Shared by the light frames. The second value is also what the campaign below points to, so the
 * two have to stay spelled alike.
 */
const LIGHT = ['size_medium', 'misc_light']
/**
 * The look comes after the child's defaults and is then spread over those of `frame`, so an entry
 * may still override either layer: 856 brings its own sizes, and 854 swaps 'age_child' for
 * 'age_teen' but must repeat 'size_small'. The explicit nulls are needed, or `frame` would fill in
 * `vto-851` and the like.
 */
const child = (look: Look) =>
  frame({
    forKid: true,
    vtoId: null,
    clipOnVtoId: null,
    price: 69,
    description: 'Une monture souple, qui résiste à la cour de récréation.',
    sizes: { lenseWidth: 42, bridgeWidth: 16, armLength: 125 },
    traits: ['age_child', 'size_small'],
    ...look,
  })

/**
 * Built apart from the list because its model picture is added to the three usual ones; `images`
 * given to `frame` would replace them. The group code is what it shares with 802, the same model
 * in another colour. 'promoted' also keeps it out of the frames that `manyFrames` repeats.
 */
const lune = frame({
  id: 801,
  name: 'Lune',
  groupCode: 'LUNE',
  colorName: 'Noir',
  colorHex: '#1b1b1b',
  traits: [...LIGHT, 'promoted'],
})

/** What the opticians sell: twenty frames for adults, then six for children. */
export const frames: EyewearFrame[] = [
  { ...lune, images: [...lune.images, image(801, 'model', { type: 'model', isPhotoshoot: true })] },
  frame({ id: 802, name: 'Lune', groupCode: 'LUNE', colorName: 'Écaille', colorHex: '#6b3f1d,#d9a066' }),
  frame({
    id: 803,
    name: 'Océan',
    colorName: 'Bleu nuit',
    colorHex: '#1f3a5f',
    description: 'Une monture large, aux angles adoucis.',
    price: 109,
    status: 'out_of_stock',
    vtoId: null,
    clipOnVtoId: null,
    traits: ['size_large'],
    sizes: { lenseWidth: 54, bridgeWidth: 20, armLength: 145 },
  }),
  frame({
    id: 804,
    name: 'Rivage',
    colorName: 'Vert olive',
    colorHex: '#5b6236',
    price: 99,
    clipOnAvailable: false,
    sizes: { lenseWidth: 54, bridgeWidth: 21, armLength: 145 },
  }),
  frame({ id: 805, name: 'Plume', colorName: 'Rose', colorHex: '#d98a94', traits: LIGHT }),
  frame({ id: 806, name: 'Brise', colorName: 'Transparent', colorHex: '#d5dde2', traits: LIGHT }),
  frame({ id: 807, name: 'Aube', colorName: 'Doré', colorHex: '#c59b45', traits: LIGHT, material: 'Métal' }),
  frame({ id: 808, name: 'Fil', colorName: 'Argent', colorHex: '#a7adb4', traits: LIGHT, material: 'Métal' }),
  frame({ id: 809, name: 'Cosmos', colorName: 'Prune', colorHex: '#5c2f4d', traits: LIGHT }),
  frame({
    id: 810,
    name: 'Galet',
    colorName: 'Gris',
    colorHex: '#6d7278',
    brandName: 'Gigi Studios',
    price: 149,
  }),
  frame({
    id: 811,
    name: 'Iris',
    colorName: 'Violet',
    colorHex: '#6f56a0',
    brandName: 'Gigi Studios',
    price: 149,
  }),
  frame({
    id: 812,
    name: 'Pinède',
    colorName: 'Sapin',
    colorHex: '#23493a',
    brandName: 'Heyelander',
    price: 119,
  }),
  frame({
    id: 813,
    name: 'Dune',
    colorName: 'Sable',
    colorHex: '#c8ab85',
    brandName: 'Heyelander',
    price: 119,
  }),
  frame({
    id: 814,
    name: 'Grenat',
    colorName: 'Bordeaux',
    colorHex: '#6d1f2c',
    brandName: 'Maryll',
    price: 129,
  }),
  frame({
    id: 815,
    name: 'Mistral',
    colorName: 'Bleu',
    colorHex: '#2f6fb2',
    brandName: 'Maryll',
    price: 129,
  }),
  frame({ id: 816, name: 'Noisette', colorName: 'Marron', colorHex: '#6a452c' }),
  frame({ id: 817, name: 'Corail', colorName: 'Corail', colorHex: '#d9694f' }),
  frame({ id: 818, name: 'Encre', colorName: 'Noir et bleu', colorHex: '#1b1b1b,#2f6fb2' }),
  frame({ id: 819, name: 'Miel', colorName: 'Ambre', colorHex: '#b9772a' }),
  frame({ id: 820, name: 'Zénith', colorName: 'Blanc cassé', colorHex: '#e2ddd0' }),
  child({ id: 851, name: 'Petit Ours', colorName: 'Miel', colorHex: '#b9772a' }),
  child({ id: 852, name: 'Petit Renard', colorName: 'Roux', colorHex: '#c4612f' }),
  child({ id: 853, name: 'Petite Baleine', colorName: 'Bleu', colorHex: '#2f6fb2' }),
  child({
    id: 854,
    name: 'Comète',
    colorName: 'Violet',
    colorHex: '#6f56a0',
    traits: ['age_teen', 'size_small'],
  }),
  child({
    id: 855,
    name: 'Skate',
    colorName: 'Noir',
    colorHex: '#1b1b1b',
    traits: ['age_teen', 'size_small'],
  }),
  child({
    id: 856,
    name: 'Doudou',
    colorName: 'Rose',
    colorHex: '#d98a94',
    traits: ['age_baby', 'size_small'],
    sizes: { lenseWidth: 36, bridgeWidth: 14, armLength: 110 },
  }),
]

/** No longer sold, but somebody wears it. */
export const formerFrame = frame({
  id: 899,
  name: 'Atlas',
  colorName: 'Ambre',
  colorHex: '#b9772a',
  description: 'Une monture carrée, aux branches fines.',
})

/**
 * A description that is left out stays undefined, and so vanishes from the JSON that the app
 * receives.
 */
const trait = (value: string, label: string, description?: string) => ({ value, label, description })

/**
 * The values must match those in the frames' `traits` letter for letter. 'promoted' has no entry
 * here, so that trait reaches the app without a label.
 */
export const traitCategories: EyewearTraitCategory[] = [
  {
    type: 'fit',
    filterable: true,
    label: 'Taille',
    traits: [trait('size_small', 'Petite'), trait('size_medium', 'Moyenne'), trait('size_large', 'Grande')],
  },
  {
    type: 'misc',
    filterable: true,
    label: 'Style',
    traits: [trait('misc_light', 'Légère', 'Moins de 20 grammes.')],
  },
  {
    type: 'age',
    filterable: false,
    label: 'Âge',
    traits: [
      trait('age_baby', '0 à 5 ans'),
      trait('age_child', '6 à 10 ans'),
      trait('age_teen', '11 à 15 ans'),
    ],
  },
]

/**
 * `trait` picks the frames that the campaign is about, here 801 and 805 to 809. The titles and the
 * text also serve as keys to their English versions, so rewording the French means changing the
 * key there too.
 */
export const campaigns: EyewearCampaign[] = [
  {
    name: 'light',
    trait: 'misc_light',
    details: {
      catalog: { title: 'Poids plume' },
      product: {
        backgroundColor: '#eef7f2',
        title: 'Poids plume',
        text: 'Vous oublierez que vous les portez.',
      },
    },
  },
]

/**
 * The route for one frame's testimonials filters on `frame.id`; the name is only a copy and has to
 * be kept in step by hand. 803 is out of stock, and its testimonial is served all the same.
 */
export const testimonials: EyewearTestimonial[] = [
  {
    id: 1,
    feedback: 'Légères et solides.',
    rating: 5,
    userName: 'Laure B.',
    frame: { id: 801, name: 'Lune' },
  },
  {
    id: 2,
    feedback: 'Enfin une monture à la taille de mon visage.',
    rating: 4,
    userName: 'Karim D.',
    frame: { id: 803, name: 'Océan' },
  },
]

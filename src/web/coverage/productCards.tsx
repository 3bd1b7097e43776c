/*
 * Fills the general product card with the texts, picture and icons of two products, Dravo and
 * Tirvela. Each component looks up its translations, has `items` turn them into the description
 * rows, and hands these on with the price and the buttons it was given. The callers thus decide
 * what a press does and what the price says, while the rest is fixed here.
 */
import type { IconName } from '@/design-system'
import {
  ProductDetailsCard as ProductCard,
  type ProductAction,
  type ProductDescriptionItem,
} from './ProductDetailsCard'
import { useT } from './useT'

interface Props {
  /** Without a label it leads on to more about the product. */
  cta: Omit<ProductAction, 'label'> & { label?: string }
  priceLabel: string
  /**
   * Passed on unchanged, so unlike `cta` it must bring its own label.
   */
  secondaryCta?: ProductAction
}

/**
 * `as const` keeps the colour as the literal '$grey400' instead of widening it to any string.
 */
const inGrey = (visual: IconName) => ({ visual, color: '$grey400' }) as const

/**
 * Both products share these four rows, their order and their icons: the tags first, then three
 * texts. The last three arguments are all strings, so the compiler won't notice if two of them are
 * swapped.
 */
const items = (tags: string[], care: string, money: string, chat: string): ProductDescriptionItem[] => [
  { type: 'tags', icon: inGrey('HeartCheck'), tags },
  { type: 'text', icon: inGrey('Hospital'), text: care },
  { type: 'text', icon: inGrey('Piggy'), text: money },
  { type: 'text', icon: inGrey('MedicalChat'), text: chat },
]

/**
 * The label is set after `cta` is spread, so that it replaces a missing one. Because of `||`, an
 * empty label falls back to the "learn more" text as well.
 */
export function DravoDetailsCard({ cta, priceLabel, secondaryCta }: Props) {
  const t = useT()
  return (
    <ProductCard
      imageSource={require('../../../assets/products/dravo.png') as number}
      title={t('esShared:dravoDetailFrame.title')}
      subTitle={t('esShared:dravoDetailFrame.subtitle')}
      priceLabel={priceLabel}
      descriptionItems={items(
        [
          t('esShared:dravoDetailFrame.specialties.physiotherapy'),
          t('esShared:dravoDetailFrame.specialties.psychology'),
          t('esShared:dravoDetailFrame.specialties.nutrition'),
          t('esShared:dravoDetailFrame.specialties.dental'),
          t('esShared:dravoDetailFrame.specialties.contactLenses'),
          t('esShared:dravoDetailFrame.specialties.glasses'),
        ],
        t('esShared:dravoDetailFrame.item1'),
        t('esShared:dravoDetailFrame.item2'),
        t('esShared:dravoDetailFrame.item3'),
      )}
      action={{ ...cta, label: cta.label || t('esShared:learnMore') }}
      secondaryAction={secondaryCta}
    />
  )
}

/**
 * Works as the Dravo card does, with its own picture, texts and five tags, and treats the label in
 * the same way.
 */
export function TirvelaDetailsCard({ cta, priceLabel, secondaryCta }: Props) {
  const t = useT()
  return (
    <ProductCard
      imageSource={require('../../../assets/products/tirvela.png') as number}
      title={t('esShared:tirvelaDetailFrame.title')}
      subTitle={t('esShared:tirvelaDetailFrame.subtitle')}
      priceLabel={priceLabel}
      descriptionItems={items(
        [
          t('esShared:tirvelaDetailFrame.specialties.number'),
          t('esShared:tirvelaDetailFrame.specialties.hospitalization'),
          t('esShared:tirvelaDetailFrame.specialties.emergencies'),
          t('esShared:tirvelaDetailFrame.specialties.tests'),
          t('esShared:tirvelaDetailFrame.specialties.diagnostics'),
        ],
        t('esShared:tirvelaDetailFrame.item1'),
        t('esShared:tirvelaDetailFrame.item2'),
        t('esShared:tirvelaDetailFrame.item3'),
      )}
      action={{ ...cta, label: cta.label || t('esShared:learnMore') }}
      secondaryAction={secondaryCta}
    />
  )
}

/**
 * Here the name means a pair of components, used as `ProductDetailsCard.Dravo`. That is why the
 * general card is imported above under the name `ProductCard`.
 */
export const ProductDetailsCard = { Dravo: DravoDetailsCard, Tirvela: TirvelaDetailsCard }

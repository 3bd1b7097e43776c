import type { GradientName, IconName } from '@/design-system'
import { Logger } from '@/foundation/logger'

const looks = new Map<string, { icon: IconName; variant: GradientName }>([
  ['kivo-cest-nouveau-pour-vous', { icon: 'Flash', variant: 'green-to-blue' }],
  ['un-soin-passe', { icon: 'Heart', variant: 'yellow-to-orange' }],
  ['un-soin-a-venir', { icon: 'HeartAdd', variant: 'orange-to-purple' }],
  ['kivo_clinic_slug_redirection____custom', { icon: 'ChatDots', variant: 'green-to-blue' }],
  ['ma-carte-mutuelle-et-tiers-payant', { icon: 'Cards', variant: 'green-to-blue' }],
  ['mon-compte', { icon: 'Profile', variant: 'blue-to-pink' }],
  ['secu-et-teletransmission', { icon: 'Wrench', variant: 'green-to-blue' }],
  ['securite-et-confidentialite', { icon: 'Lock', variant: 'yellow-to-green' }],
  ['ma-portabilite', { icon: 'Bag', variant: 'orange-to-purple' }],
  ['preparer-lapres-kivo', { icon: 'Refresh', variant: 'orange-to-purple' }],
  ['eyewear-journey', { icon: 'Glasses', variant: 'orange-to-purple' }],
  ['ma-prevoyance', { icon: 'UmbrellaHeart', variant: 'yellow-to-orange' }],
])

function lookOf(slug: string, wanted: 'Icon' | 'Variant') {
  if (!looks.has(slug)) Logger.info(`${wanted} for HelpSection ${slug} is not recognized`)
  return looks.get(slug) ?? { icon: 'FeatherPen', variant: 'green-to-blue' }
}

export const mapSectionSlugToIcon = (slug: string) => lookOf(slug, 'Icon').icon
export const mapSectionSlugToVariant = (slug: string) => lookOf(slug, 'Variant').variant

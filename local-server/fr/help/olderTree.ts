import type { Stored } from '../../outside/contentful'
import { link } from './document'

/**
 * The id is stored twice, on the entry and among its fields. `fields` is spread last, so an `id`
 * passed in it would replace the copy inside; no call below passes one.
 */
const entry = (contentType: string, id: string, fields: object): Stored => ({
  id,
  contentType,
  fields: { id, ...fields },
})
/**
 * Relies on the default link type, "Entry". The ids must be those of entries in the tree below,
 * and their order is kept.
 */
const links = (...ids: string[]) => ids.map((id) => link(id))

/** The help that came before the help center. It lies in the blog's space, its texts are Markdown and all French. */
export const olderTree = (): Stored[] => [
  entry('helpSection', 'optique', { title: 'Optique', order: 1, contents: links('yeux') }),
  entry('helpContent', 'yeux', {
    title: 'Vos yeux',
    emoji: '👀',
    contents: links('lunettes', 'lentilles'),
  }),
  entry('helpContent', 'lunettes', {
    title: 'Quand puis-je changer de lunettes ?',
    subtitle: 'Tous les deux ans, ou plus tôt',
    emoji: '👓',
    feedbackButtons: true,
    coverageTitles: ['Lunettes'],
    items: links('lunettes-delai', 'lunettes-exceptions'),
  }),
  entry('helpItem', 'lunettes-delai', {
    title: 'Tous les deux ans',
    emoji: '📅',
    body: 'Le délai court depuis **votre dernier achat**. Il est d’un an avant 16 ans.\n\nVotre ordonnance doit être valable : voyez les règles sur [ameli.fr](https://www.ameli.fr).',
  }),
  entry('helpItem', 'lunettes-exceptions', {
    title: 'Plus tôt, si votre vue change',
    emoji: '🔍',
    body: 'Il suffit que votre médecin l’écrive sur l’ordonnance :\n\n- une variation d’au moins 0,5 dioptrie ;\n- certaines maladies, comme le glaucome.',
  }),
  entry('helpContent', 'lentilles', {
    title: 'Mes lentilles sont-elles remboursées ?',
    subtitle: 'Oui, par un forfait annuel',
    emoji: '👁️',
    feedbackButtons: true,
    items: links('lentilles-forfait'),
  }),
  entry('helpItem', 'lentilles-forfait', {
    title: 'Un forfait chaque année',
    emoji: '📅',
    body: 'Votre tableau de garanties en donne le montant. Envoyez-nous **la facture et l’ordonnance** : la Sécurité sociale ne nous transmet pas toujours cet achat.',
  }),
]

/*
 * Builds the entries for assistance services, which are described in words and carry no amounts.
 * Of the pen it uses only the language, so the level of cover changes nothing here. A shared
 * helper gives each service its summary and its single section.
 */
import type { Draft, Pen } from './pen'

export function assistance({ say }: Pen): Draft[] {
  // The title serves as both the summary and the section's heading, so the two cannot differ. The
  // advice to call first is the same for each service.
  const service = (title: string, claim: string) => ({
    summary: title,
    subs: [
      {
        title,
        claim,
        more: say(
          'Appelez l’assistance **avant** toute dépense. Demandez-nous son numéro à l’avance.',
          'Call the assistance line **before** you spend anything. Ask us for its number ahead of time.',
        ),
      },
    ],
  })

  // The hours are plain text, repeated in the title and the claim and in both languages: changing
  // the 30 hours of childcare means editing four strings.
  return [
    {
      code: 'REPATRIATION',
      emoji: '✈️',
      title: say('Rapatriement', 'Repatriation'),
      keywords: 'étranger, voyage, abroad, travel',
      ...service(
        say('Organisé et payé pour vous', 'Arranged and paid for you'),
        say(
          'Pour un séjour de moins de 90 jours :ul{votre retour médicalisé; le voyage d’un proche}',
          'On a trip of less than 90 days:ul{your journey home with medical care; a relative’s journey}',
        ),
      ),
    },
    {
      code: 'CHILDCARE',
      emoji: '🧸',
      title: say('Garde d’enfants', 'Childcare'),
      keywords: 'nounou, enfant malade, babysitter',
      ...service(
        say('Jusqu’à 30 heures', 'Up to 30 hours'),
        say(
          '***30 heures*** de garde à domicile si vous restez plus de 2 nuits à l’hôpital.',
          '***30 hours*** of childcare at home if you spend more than 2 nights in hospital.',
        ),
      ),
    },
    {
      code: 'HOME_HELP',
      emoji: '🏠',
      title: say('Aide à domicile', 'Home help'),
      keywords: 'ménage, courses, cleaning',
      searchOnly: true,
      ...service(
        say('Jusqu’à 20 heures', 'Up to 20 hours'),
        say(
          '***20 heures*** de ménage ou de courses après un séjour à l’hôpital.',
          '***20 hours*** of cleaning or shopping after a hospital stay.',
        ),
      ),
    },
  ]
}

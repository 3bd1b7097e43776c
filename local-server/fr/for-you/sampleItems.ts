import type { ForYouItem } from '../../../src/api-sdk/fr/forYou'
import type { ProactiveCareNotification } from '../../../src/api-sdk/fr/proactiveCare'
import { day } from '../../http'

/** An item in the two languages of the French app. */
export interface Written extends Omit<ForYouItem, 'title' | 'content' | 'cta'> {
  id: number
  title: Texts
  content?: Texts
  cta?: { title?: Texts; action?: string; params?: object }
}
export type Texts = Record<'fr' | 'en', string>

interface Lists {
  cards: Written[]
  notifications: Written[]
}

export const sampleReminders = (): Record<number, ProactiveCareNotification[]> => ({
  101: [
    {
      id: 61,
      campaignName: 'Vaccin contre la grippe',
      campaignEmoji: '💉',
      content:
        'La grippe circule chaque hiver. Le vaccin vous protège **deux semaines** après l’injection.\n\n- Il est pris en charge à 100 % avec votre bon.\n- Votre médecin, une infirmière ou un pharmacien peut le faire.',
      healthProfessionalTag: 'généraliste',
    },
  ],
})

const flu = {
  id: 61,
  targetId: 101,
  status: 'active',
  campaignEmoji: '💉',
  campaignName: 'Vaccin contre la grippe',
  healthProfessionalTag: 'généraliste',
}

/** What the insurer has prepared for each member, in its own order. */
export const sampleItems = (): Record<number, Lists> => ({
  101: {
    cards: [
      {
        id: 501,
        cardStyle: 'default',
        visual: 'referral',
        title: { fr: 'Parrainez un proche', en: 'Invite a friend' },
        content: {
          fr: 'Vous recevez un cadeau tous les deux.',
          en: 'You both get a gift.',
        },
        cta: { title: { fr: 'Parrainer', en: 'Invite' }, action: 'Referral' },
      },
      {
        id: 502,
        cardStyle: 'standalone_video',
        title: { fr: 'Comment s’endormir plus vite', en: 'How to fall asleep faster' },
        content: { fr: 'Trois gestes, en deux minutes', en: 'Three habits, in two minutes' },
        meta: { videoDatoId: 'v-1', coverTitle: 'Sommeil' },
      },
      {
        id: 503,
        cardStyle: 'proactive_care_notification',
        title: { fr: 'Vaccin contre la grippe', en: 'Flu vaccine' },
        content: { fr: 'C’est le bon moment pour le faire.', en: 'Now is a good time to get it.' },
        cta: { title: { fr: 'En savoir plus', en: 'Learn more' } },
        meta: flu,
      },
    ],
    notifications: [
      {
        id: 511,
        cardStyle: 'info',
        notificationType: 'info',
        title: { fr: 'Bien dormir, ça s’apprend', en: 'You can learn to sleep well' },
        content: {
          fr: 'Trois courtes leçons, à votre rythme.',
          en: 'Three short lessons, at your own pace.',
        },
        cta: {
          title: { fr: 'Lire l’article', en: 'Read the article' },
          action: 'PreventionArticle',
          params: { articleId: 'a-1' },
        },
      },
      {
        id: 512,
        cardStyle: 'billing_recovery',
        notificationType: 'alert',
        title: { fr: 'Un paiement n’a pas abouti', en: 'A payment didn’t go through' },
        cta: { title: { fr: 'Régulariser', en: 'Pay now' } },
        meta: {
          contractType: 'policy_option',
          contractId: 451,
          unpaidInvoiceStatus: {
            currentStep: 'not_in_recovery',
            currentStepDate: day(-9),
            nextStep: 'formal_notice_sent',
            nextStepDate: day(6),
          },
        },
      },
      {
        id: 513,
        cardStyle: 'info',
        notificationType: 'info',
        title: { fr: 'Votre espace prévention en ligne', en: 'Your prevention pages online' },
        content: { fr: 'Des conseils pour toute la famille.', en: 'Advice for the whole family.' },
        cta: {
          title: { fr: 'Ouvrir le site', en: 'Open the site' },
          action: 'https://www.example.test/prevention',
        },
      },
    ],
  },
  151: {
    cards: [
      {
        id: 521,
        cardStyle: 'default',
        title: { fr: 'Une question pour mieux vous aider', en: 'One question, to help you better' },
        content: { fr: 'Elle prend dix secondes.', en: 'It takes ten seconds.' },
        cta: { title: { fr: 'Répondre', en: 'Answer' }, action: 'AskPregnancyInfo' },
      },
    ],
    notifications: [],
  },
})

/** One more item of every style, for those who test the app. */
export const itemsOfEveryStyle = (): Lists => ({ cards: [], notifications: [] })

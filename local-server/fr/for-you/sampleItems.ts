/*
 * Holds the sample content behind the "for you" lists and the health reminders, with each text in
 * French and English. The exports are functions, so every call builds new lists that the caller
 * may change, with dates worked out at that moment. Member samples are keyed by user id, while the
 * testers' lists belong to nobody. Some items depend on other data: a flu card refers to a
 * reminder by its id, and an unpaid bill to an account by its contract. Whoever changes one side
 * has to change the other.
 */
import type { ForYouItem } from '../../../src/api-sdk/fr/forYou'
import type { ProactiveCareNotification } from '../../../src/api-sdk/fr/proactiveCare'
import { day } from '../../http'

/** An item in the two languages of the French app. */
export interface Written extends Omit<ForYouItem, 'title' | 'content' | 'cta'> {
  /**
   * Dismissals and ownership checks go by this number alone, across cards and notifications. Keep
   * it unique among all that one member can see: 501 to 513 for member 101, 600 to 704 for
   * testers, 10,001 and up for the generated ones. The screening cards use 531 and numbers above
   * 5,000,000.
   */
  id: number
  /**
   * Both languages are stored, and `list` sends only the reader's, as a plain string.
   */
  title: Texts
  /**
   * Without it, as in item 512, the app receives null.
   */
  content?: Texts
  /**
   * Each part can be missing. Items 601 and 704 have an action and no title, so their title is
   * sent as null, while 512 has a title and no action. The action and its params are sent
   * unchanged.
   */
  cta?: { title?: Texts; action?: string; params?: object }
  /** Over the picture of a film. */
  coverTitle?: Texts
  /** The path of an editor's picture. */
  picture?: string
}
/**
 * Both keys are required, so a forgotten translation doesn't compile. They are also the two values
 * that `languageOf` returns, so a new language has to be added in both places.
 */
export type Texts = Record<'fr' | 'en', string>

/**
 * The two texts are left out of the API type first, because an interface can't redeclare an
 * inherited property with an incompatible type. The other fields, such as the emoji, are the same
 * for every reader.
 */
interface WrittenReminder extends Omit<ProactiveCareNotification, 'campaignName' | 'content'> {
  campaignName: Texts
  /**
   * The text contains Markdown for bold words and lists, which the server passes on as it is.
   */
  content: Texts
}

/**
 * The two names are also the kinds that `list` takes, and it uses them as keys. Items are sent in
 * the order written here, the member's own before the testers'.
 */
interface Lists {
  /**
   * Screening cards are put in front of these on each request and never stored here.
   */
  cards: Written[]
  /**
   * The many-notifications route pushes into a member's array, so it must not be shared between
   * members.
   */
  notifications: Written[]
}

/**
 * Member 101 alone starts with a reminder. Others have no entry, which the routes read as an empty
 * list. Closing 61 replaces the array with one that lacks it, and a second attempt then finds
 * nothing.
 */
export const sampleReminders = (): Record<number, WrittenReminder[]> => ({
  101: [
    {
      id: 61,
      campaignName: { fr: 'Vaccin contre la grippe', en: 'Flu vaccine' },
      campaignEmoji: '💉',
      content: {
        fr: 'La grippe circule chaque hiver. Le vaccin vous protège au bout de **deux semaines**.\n\n- Il est pris en charge à 100 % avec votre bon.\n- Votre médecin, une infirmière ou un pharmacien peut le faire.',
        en: 'Flu goes around every winter. The vaccine protects you after **two weeks**.\n\n- It’s fully covered with your voucher.\n- Your doctor, a nurse or a pharmacist can give it.',
      },
      healthProfessionalTag: 'généraliste',
    },
  ],
})

/**
 * The id must equal that of the reminder above, or card 503 would never show. The testers' card
 * 606 spreads a copy without the professional's tag, and shows whether or not the reminder is
 * open. Being inside `meta`, the campaign name is sent as written, since `list` translates only
 * titles, contents and the cover title.
 */
const flu = {
  id: 61,
  targetId: 101,
  status: 'active',
  campaignEmoji: '💉',
  campaignName: 'Vaccin contre la grippe',
  healthProfessionalTag: 'généraliste',
}

/**
 * It is a function so that the dates follow the day of the call and each item gets its own object.
 * The contract id decides whether items 512 and 611 appear: an account of contract 451 must have a
 * balance above 0. Notification 702 names the same contract at a later step, so all three come and
 * go together.
 */
const unpaidOption = () => ({
  contractType: 'policy_option',
  contractId: 451,
  unpaidInvoiceStatus: {
    currentStep: 'not_in_recovery',
    currentStepDate: day(-9),
    nextStep: 'formal_notice_sent',
    nextStepDate: day(6),
  },
})

/**
 * The same card serves member 102 as 541 and the testers as 613. The id is a parameter because
 * with a shared one, dismissing either card would hide both from that member.
 */
const nutrition = (id: number): Written => ({
  id,
  cardStyle: 'shop_nutrition',
  title: { fr: 'Bien manger, sans y penser', en: 'Eat well, without thinking about it' },
  content: {
    fr: 'Des compléments et des tisanes choisis avec nos diététiciens.',
    en: 'Supplements and herbal teas chosen with our dietitians.',
  },
  cta: { title: { fr: 'Voir la sélection', en: 'See the selection' } },
})

/** What the insurer has prepared for each member, in its own order. */
export const sampleItems = (): Record<number, Lists> => ({
  101: {
    cards: [
      {
        id: 501,
        cardStyle: 'default',
        visual: 'referral',
        title: { fr: 'Parrainez un proche', en: 'Refer a friend' },
        content: {
          fr: 'Vous recevez une prime dès qu’il rejoint Kivo.',
          en: 'You get a reward once they join Kivo.',
        },
        cta: { title: { fr: 'Parrainer', en: 'Refer' }, action: 'Referral' },
      },
      {
        id: 502,
        cardStyle: 'standalone_video',
        title: { fr: 'Comment s’endormir plus vite', en: 'How to fall asleep faster' },
        content: { fr: 'Trois gestes, en deux minutes', en: 'Three habits, in two minutes' },
        coverTitle: { fr: 'Sommeil', en: 'Sleep' },
        meta: { videoDatoId: 'v-1' },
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
        meta: unpaidOption(),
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
  102: { cards: [nutrition(541)], notifications: [] },
  140: {
    cards: [
      {
        id: 532,
        cardStyle: 'walking_challenge',
        title: { fr: 'Le défi marche', en: 'The walking challenge' },
      },
    ],
    notifications: [],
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
export const itemsOfEveryStyle = (): Lists => ({
  cards: [
    {
      id: 600,
      cardStyle: 'default',
      visual: 'subscribe_option',
      title: { fr: 'Complétez votre couverture', en: 'Add to your cover' },
      content: {
        fr: 'Comparez les options, sans engagement.',
        en: 'Compare the options, with no commitment.',
      },
      cta: {
        title: { fr: 'Voir les options', en: 'See the options' },
        action: 'SubscribeOptionIntroduction',
      },
    },
    {
      id: 601,
      cardStyle: 'dato',
      title: { fr: 'Un dos plus souple', en: 'A more supple back' },
      content: { fr: 'Cinq minutes suffisent pour commencer.', en: 'Five minutes are enough to start.' },
      cta: { action: 'kivomobile://health/space?space_id=sp-1' },
      picture: '/outside/media/cat.svg',
      meta: { imageWidth: 720, imageHeight: 480 },
    },
    {
      id: 602,
      cardStyle: 'birthday',
      title: { fr: 'Bon anniversaire', en: 'Happy birthday' },
      content: { fr: 'Un petit film, rien que pour vous.', en: 'A short film, just for you.' },
      meta: { videoDatoId: 'v-1' },
    },
    {
      id: 603,
      cardStyle: 'standalone_video',
      title: { fr: 'Deux minutes pour souffler', en: 'Two minutes to breathe' },
      content: { fr: 'Le rythme est à l’écran', en: 'The rhythm is on the screen' },
      meta: { videoDatoId: 'TKPOPfVKQDWGDkCNLio9qQ' },
    },
    {
      id: 604,
      cardStyle: 'therapy_journey',
      title: { fr: 'Parler à quelqu’un', en: 'Talk to somebody' },
      content: {
        fr: 'Un premier échange vous aide à trouver le bon thérapeute.',
        en: 'A first talk helps you find the right therapist.',
      },
      cta: { title: { fr: 'Trouver un créneau', en: 'Find a slot' } },
    },
    {
      id: 605,
      cardStyle: 'woman_health',
      title: { fr: 'Mieux dormir, à tout âge', en: 'Sleep better, at any age' },
      content: {
        fr: 'Ce que les hormones changent à vos nuits.',
        en: 'What hormones change in your nights.',
      },
      meta: { articleId: 'a-1', spaceId: 'sp-2', spaceSlug: 'sleep' },
    },
    {
      id: 612,
      cardStyle: 'walking_challenge',
      title: { fr: 'Le défi marche', en: 'The walking challenge' },
    },
    nutrition(613),
    {
      id: 614,
      cardStyle: 'contact_lenses',
      title: { fr: 'Vos lentilles, livrées chez vous', en: 'Your contact lenses, delivered' },
      cta: { title: { fr: 'Voir les lentilles', en: 'See contact lenses' } },
    },
    {
      id: 615,
      cardStyle: 'eyewear_journey',
      title: { fr: 'Des lunettes sans reste à charge', en: 'Glasses with nothing left to pay' },
      cta: { title: { fr: 'Voir les montures', en: 'See the frames' } },
    },
    {
      id: 606,
      cardStyle: 'proactive_care_notification',
      title: { fr: 'Vaccin contre la grippe', en: 'Flu vaccine' },
      content: { fr: 'Il est à refaire chaque automne.', en: 'It is due every autumn.' },
      meta: { ...flu, healthProfessionalTag: undefined },
    },
    {
      id: 607,
      cardStyle: 'info',
      visual: 'Calendar',
      title: { fr: 'Nos bureaux ferment lundi', en: 'Our offices close on Monday' },
      content: { fr: 'Nous répondons à nouveau mardi.', en: 'We’ll answer again on Tuesday.' },
      cta: { title: { fr: 'Chercher une réponse', en: 'Look for an answer' }, action: 'Help' },
    },
    {
      id: 608,
      cardStyle: 'error',
      title: { fr: 'Un virement nous est revenu', en: 'A transfer came back to us' },
      content: { fr: 'Vérifiez votre compte.', en: 'Check your account.' },
      cta: { title: { fr: 'Voir mon compte', en: 'See my account' }, action: 'UpdateBankingInfo' },
    },
    {
      id: 609,
      cardStyle: 'warning',
      title: { fr: 'Il manque une facture', en: 'An invoice is missing' },
      cta: { title: { fr: 'Envoyer la facture', en: 'Send the invoice' }, action: 'UploadDocument' },
    },
    {
      id: 610,
      cardStyle: 'success',
      visual: 'RoundedCheck',
      title: { fr: 'Votre remboursement est parti', en: 'Your money is on its way' },
      cta: { title: { fr: 'Voir les soins', en: 'See the care' }, action: 'InsuranceTab' },
    },
    {
      id: 611,
      cardStyle: 'billing_recovery',
      title: { fr: 'Un paiement n’a pas abouti', en: 'A payment didn’t go through' },
      cta: { title: { fr: 'Régulariser', en: 'Pay now' } },
      meta: unpaidOption(),
    },
  ],
  notifications: [
    {
      id: 701,
      cardStyle: 'error',
      notificationType: 'alert',
      title: { fr: 'Il manque un document à votre dossier', en: 'A document is missing' },
      content: {
        fr: 'Envoyez-le pour que nous puissions rembourser votre soin.',
        en: 'Send it so that we can reimburse your claim.',
      },
      cta: {
        title: { fr: 'Voir mes documents', en: 'View my documents' },
        action: 'InsuranceTab',
        params: { subTab: 'documents' },
      },
    },
    {
      id: 702,
      cardStyle: 'billing_recovery',
      notificationType: 'alert',
      title: { fr: 'Une cotisation reste impayée', en: 'A premium is still unpaid' },
      cta: { title: { fr: 'Régulariser', en: 'Pay now' } },
      meta: {
        contractType: 'policy_option',
        contractId: 451,
        unpaidInvoiceStatus: {
          currentStep: 'formal_notice_sent',
          currentStepDate: day(-2),
          nextStep: 'benefits_suspended',
          nextStepDate: day(28),
        },
      },
    },
    {
      id: 703,
      cardStyle: 'info',
      notificationType: 'info',
      title: { fr: 'Vos garanties ont été mises à jour', en: 'Your cover has been updated' },
    },
    {
      id: 704,
      cardStyle: 'info',
      notificationType: 'a_later_type',
      title: { fr: 'Parrainez un proche', en: 'Refer a friend' },
      content: {
        fr: 'Vous recevez une prime dès qu’il rejoint Kivo.',
        en: 'You get a reward once they join Kivo.',
      },
      cta: { action: 'Referral' },
    },
  ],
})

/**
 * The ids begin at 10,001, well above the 704 that ends the handwritten lists, so dismissing one
 * of these can't hide a sample. The route accepts only a count of 1 or more, though 0 would simply
 * give an empty array.
 */
export const manyNotifications = (count: number) =>
  Array.from({ length: count }, (_, index): Written => {
    // Counting from 1 gives the first item the id 10,001 and the title "News 1". The number also
    // varies the length of the text: item 1 repeats the sentence twice, item 2 three times and
    // item 3 has it once, after which the pattern starts again.
    const number = index + 1
    return {
      id: 10_000 + number,
      cardStyle: 'info',
      notificationType: 'info',
      title: { fr: `Nouvelle ${number}`, en: `News ${number}` },
      content: {
        fr: 'Un conseil à lire quand vous avez un moment.'.repeat((number % 3) + 1),
        en: 'Some advice to read when you have a moment.'.repeat((number % 3) + 1),
      },
      cta: {
        title: { fr: 'Lire l’article', en: 'Read the article' },
        action: 'PreventionArticle',
        params: { articleId: 'a-1' },
      },
    }
  })

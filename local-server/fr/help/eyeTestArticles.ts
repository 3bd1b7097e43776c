import type { SampleArticle } from './space'

/**
 * Names and slugs are paired by position alone. As they are all strings, the compiler can’t notice
 * two that have been swapped: the articles would trade slugs and the `related` lists would follow
 * them. Add a name and its slug at the same place in both lists.
 */
const [RESULT, MISUNDERSTOOD, PRIVACY] = [
  'que-dit-mon-test-de-vue',
  'le-test-de-vue-ne-me-comprend-pas',
  'que-deviennent-mes-reponses-au-test-de-vue',
]

export const eyeTestArticles: SampleArticle[] = [
  {
    slug: RESULT,
    related: [MISUNDERSTOOD],
    fr: {
      title: 'Que me dit le résultat du test ?',
      question: 'Ce test remplace-t-il un rendez-vous ?',
      body: `Non. Il dit seulement si vous distinguez bien de petits signes à trois mètres, un œil après l’autre.
        ! glasses
        # Ce qu’il ne voit pas
        - La vision **de près**.
        - La tension de l’œil, la rétine et tout ce qu’un ophtalmologue examine.
        # Consultez sans attendre
        - Si votre vue **baisse d’un coup**, même d’un seul œil.
        - Si un œil est rouge et douloureux, ou si vous voyez des éclairs ou un voile.
        Le soir et le week-end, appelez le **15** : il vous dira où aller. Pour un rendez-vous, consultez l’[annuaire santé](https://annuairesante.ameli.fr).`,
    },
    en: {
      title: 'What does the result tell me?',
      question: 'Does this test replace an appointment?',
      body: `No. It only says whether you can make out small signs three metres away, one eye after the other.
        ! glasses
        # What it can’t see
        - How you see **close up**.
        - The pressure in the eye, the retina and all else that an eye doctor looks at.
        # See a doctor straight away
        - If your eyesight **gets worse suddenly**, even in one eye only.
        - If an eye is red and hurts, or if you see flashes or a veil.
        In the evening and at weekends, call **15**: they’ll tell you where to go. For an appointment, see the [health directory](https://annuairesante.ameli.fr).`,
    },
  },
  {
    slug: MISUNDERSTOOD,
    related: [RESULT],
    fr: {
      title: 'Le test ne me comprend pas',
      body: `À trois mètres, le téléphone vous entend moins bien. Quelques gestes l’aident.
        # Avant de commencer
        1. Éteignez la télévision et la musique, et fermez la fenêtre.
        2. Débranchez vos écouteurs : c’est le micro du téléphone qui écoute.
        3. Autorisez le **micro** pour Kivo, dans les réglages du téléphone.
        # Pendant le test
        - Attendez que le téléphone ait fini de parler.
        - Répondez **en français**, d’une voix forte et posée.`,
    },
    en: {
      title: 'The test doesn’t understand me',
      body: `From three metres away, the phone hears you less well. A few things help.
        # Before you start
        1. Turn off the television and the music, and close the window.
        2. Unplug your earphones: it’s the phone’s own microphone that listens.
        3. Allow Kivo to use the **microphone**, in the phone’s settings.
        # During the test
        - Wait until the phone has finished speaking.
        - Answer **in French**, loudly and calmly.`,
    },
  },
  {
    slug: 'faut-il-garder-ses-lunettes-pour-le-test-de-vue',
    related: [RESULT, MISUNDERSTOOD],
    fr: {
      title: 'Dois-je garder mes lunettes ou mes lentilles ?',
      body: `Oui, si vous les portez pour voir de loin : le test dit alors si elles vous vont encore.
        ! glasses
        - Des lunettes pour **lire** seulement ? Enlevez-les.
        - Des verres **progressifs** ? Gardez-les, et regardez droit devant vous.
        Cachez un œil avec la paume de la main, sans appuyer dessus.`,
    },
    en: {
      title: 'Should I keep my glasses or contact lenses on?',
      body: `Yes, if you wear them to see far: the test then tells whether they still suit you.
        ! glasses
        - Glasses for **reading** only? Take them off.
        - **Progressive** lenses? Keep them on, and look straight ahead.
        Cover one eye with the palm of your hand, without pressing on it.`,
    },
  },
  {
    slug: PRIVACY,
    fr: {
      title: 'Que deviennent mes réponses ?',
      body: `Elles servent au test et à vos conseils de prévention. Votre employeur n’y a **jamais** accès.
        # Ce que nous gardons
        - Vos réponses aux questions sur vos yeux, pour ne pas vous les reposer.
        # Ce qui ne reste pas sur votre téléphone
        - Votre voix : chaque enregistrement est envoyé, puis **effacé** du téléphone.`,
    },
    en: {
      title: 'What happens to my answers?',
      body: `They serve the test and the prevention advice we give you. Your employer **never** sees them.
        # What we keep
        - Your answers about your eyes, so that we don’t ask again.
        # What doesn’t stay on your phone
        - Your voice: each recording is sent, then **deleted** from the phone.`,
    },
  },
]

import type { SampleArticle } from './space'

/**
 * This slug and the next are constants because the articles link to one another through them.
 * sections.ts repeats both as literals, which have to change together with these.
 */
const PAYMENT = 'jai-besoin-dune-prise-en-charge'
const ROOM = 'jai-une-hospitalisation-programmee-et-je-souhaite-avoir-une-chambre-privee'

/**
 * The first two articles name each other in `related`; the maternity one names both and isn’t
 * named back. In the direct payment article, "! card" comes after the third step on purpose of
 * structure: an embedded picture ends the list, so a step written below it would open a second
 * list instead of continuing the first. Its body gives five blocks: a paragraph, a heading, a list
 * of three, the picture and a closing paragraph.
 */
export const hospitalArticles: SampleArticle[] = [
  {
    slug: PAYMENT,
    related: [ROOM],
    fr: {
      title: 'J’ai besoin d’une prise en charge',
      body: `Avec une prise en charge, nous réglons directement l’hôpital : vous n’avancez pas notre part.
        # Comment l’obtenir
        1. Dans l’onglet **Assurance**, touchez **Aller à l’hôpital** et remplissez la demande. L’établissement peut aussi nous envoyer la sienne.
        2. Vous suivez notre réponse dans l’application.
        3. Le jour de l’entrée, présentez votre **carte de tiers payant** au bureau des admissions.
        ! card
        En urgence, faites-vous soigner d’abord : la demande peut suivre. La part de la Sécurité sociale est détaillée sur [ameli.fr](https://www.ameli.fr).`,
    },
    en: {
      title: 'I need Kivo to pay the hospital directly',
      body: `With direct payment, we pay the hospital ourselves, so you don’t pay our share up front.
        # How to get it
        1. In the **Insurance** tab, tap **Going to hospital** and fill in the request. The hospital can also send us its own.
        2. You follow our answer in the app.
        3. On the day, show your **insurance card** at the admissions desk.
        ! card
        In an emergency, get care first: the request can follow. Social Security’s share is set out on [ameli.fr](https://www.ameli.fr).`,
    },
  },
  {
    slug: ROOM,
    related: [PAYMENT],
    fr: {
      title: 'Je souhaite une chambre particulière pour mon hospitalisation',
      body: `La Sécurité sociale ne rembourse pas la chambre particulière. Nous la couvrons jusqu’au **montant par nuit** de votre garantie.
        # Avant votre séjour
        - Demandez le prix de la nuit à l’établissement.
        - Comparez-le à votre garantie : l’écart reste à votre charge.
        - Demandez que la chambre figure sur la prise en charge.
        ! paper
        Les autres frais d’un séjour sont expliqués sur [ameli.fr](https://www.ameli.fr).`,
    },
    en: {
      title: 'I’d like a private room for my hospital stay',
      body: `Social Security doesn’t pay for a private room. We cover it up to your plan’s **amount per night**.
        # Before your stay
        - Ask the hospital what a night costs.
        - Compare it with your cover: the gap is left for you to pay.
        - Ask them to put the room on the request that they send us.
        ! paper
        The other costs of a stay are explained on [ameli.fr](https://www.ameli.fr).`,
    },
  },
  {
    slug: 'est-ce-qukivo-couvre-le-sejour-en-maternite',
    related: [PAYMENT, ROOM],
    fr: {
      title: 'Kivo couvre-t-elle le séjour en maternité ?',
      body: `Oui. La Sécurité sociale règle l’accouchement et le séjour à 100 % de son tarif, comme l’explique [ameli.fr](https://www.ameli.fr).
        # Ce que nous ajoutons, selon vos garanties
        - Les **dépassements d’honoraires** de l’obstétricien et de l’anesthésiste.
        - La chambre particulière.
        - Le lit de la personne qui vous accompagne.
        ! shares
        Après la naissance, pensez à ajouter votre enfant à votre contrat.`,
    },
    en: {
      title: 'Does Kivo cover a maternity stay?',
      body: `Yes. Social Security pays for the birth and the stay at 100% of its rate, as [ameli.fr](https://www.ameli.fr) explains.
        # What we add, within your cover
        - The **excess fees** of the obstetrician and the anaesthetist.
        - A private room.
        - A bed for the person who stays with you.
        ! shares
        After the birth, remember to add your child to your plan.`,
    },
  },
]

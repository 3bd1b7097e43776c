import type { SampleArticle } from './space'

/**
 * Used three times below: by the article that owns it and in the `related` lists of the two
 * others. sections.ts spells the same slug out as a literal, so a change here must be repeated
 * there by hand.
 */
const OPTAM = 'medecins-conventionnes-optam-et-hors-optam'

/**
 * The figures in the first article depend on one another. 200% of €30 gives the ceiling of €60 for
 * both payers together; Social Security’s 70% of €30 is €21, less €2 makes €19; Kivo adds what
 * separates €21 from €60, so €39; and 70 - 19 - 39 leaves €12, which is the €10 above the ceiling
 * plus the €2 charge. Changing one number means working out the others again, in both languages.
 * The 70% is the rate that the care pathway article quotes.
 */
export const coverArticles: SampleArticle[] = [
  {
    slug: 'devis-et-brss',
    // The last one was withdrawn: the link to it leads nowhere.
    related: [OPTAM, 'ancien-simulateur-de-devis'],
    fr: {
      title: 'Lire un devis : qu’est-ce que la BRSS ?',
      question: 'Remboursé à 200 %, est-ce deux fois ce que j’ai payé ?',
      body: `Non. Le pourcentage s’applique à la **base de remboursement de la Sécurité sociale** (BRSS), le tarif de référence de chaque soin.
        # Un exemple
        Votre consultation coûte 70 €, sa BRSS est de 30 € et votre garantie de 200 %, soit 60 € au plus.
        - La Sécurité sociale verse 19 €, après 2 € de participation forfaitaire.
        - Kivo verse 39 €.
        - Il vous reste **12 €** à payer.
        ! shares
        # Où la trouver
        Elle figure sur votre devis, à côté du code de chaque acte, et sur [ameli.fr](https://www.ameli.fr).`,
    },
    en: {
      title: 'Reading a quote: what is the BRSS?',
      question: 'Does 200% cover mean twice what I paid?',
      body: `No. The percentage applies to **Social Security’s reimbursement base** (BRSS), the reference price for each kind of care.
        # An example
        Your visit costs €70, its BRSS is €30 and your cover is 200%, so €60 at most.
        - Social Security pays €19, after its flat-rate charge of €2.
        - Kivo pays €39.
        - You have **€12** left to pay.
        ! shares
        # Where to find it
        It is on your quote, beside the code of each procedure, and on [ameli.fr](https://www.ameli.fr).`,
    },
  },
  {
    slug: OPTAM,
    related: ['devis-et-brss', 'le-parcours-de-soins-mode-demploi'],
    fr: {
      title: 'Médecins conventionnés, OPTAM et hors OPTAM',
      body: `Pour un même soin, votre remboursement dépend de l’accord que le médecin a signé avec la Sécurité sociale.
        # Trois situations
        - **Secteur 1** : il applique le tarif de la Sécurité sociale.
        - **Secteur 2, OPTAM** : il modère ses dépassements, que nous remboursons mieux.
        - **Secteur 2, hors OPTAM** : ses tarifs sont libres et la loi plafonne notre remboursement.
        ! shares
        > Avant de prendre rendez-vous, vérifiez son secteur dans l’[annuaire santé](https://annuairesante.ameli.fr).`,
    },
    en: {
      title: 'Doctors in and outside OPTAM',
      body: `For the same care, what you get back depends on the agreement that the doctor has signed with Social Security.
        # Three cases
        - **Sector 1**: they charge Social Security’s rate.
        - **Sector 2, OPTAM**: they keep their excess fees moderate, and we pay more of them back.
        - **Sector 2, outside OPTAM**: they set their own fees, and the law caps what we pay.
        ! shares
        > Before you book, check their sector in the [health directory](https://annuairesante.ameli.fr).`,
    },
  },
  {
    slug: 'le-parcours-de-soins-mode-demploi',
    related: [OPTAM],
    fr: {
      title: 'Le parcours de soins, mode d’emploi',
      body: `Consultez d’abord votre **médecin traitant** : il vous oriente vers un spécialiste si besoin. Sinon, la Sécurité sociale rembourse 30 % de son tarif au lieu de 70 %, et nous n’avons pas le droit de compenser cet écart.
        ! shares
        # Vous pouvez consulter directement
        - Un gynécologue, un ophtalmologue ou un dentiste.
        - Un psychiatre, si vous avez moins de 26 ans.
        - Tout médecin, en urgence ou loin de chez vous.
        Vérifiez sur [ameli.fr](https://www.ameli.fr) que votre médecin traitant est bien déclaré.`,
    },
    en: {
      title: 'How the care pathway works',
      body: `See your **regular doctor** first: they refer you to a specialist if you need one. Otherwise Social Security pays 30% of its rate instead of 70%, and we aren’t allowed to make up the gap.
        ! shares
        # You can go straight to
        - A gynaecologist, an eye doctor or a dentist.
        - A psychiatrist, if you are under 26.
        - Any doctor, in an emergency or far from home.
        Check on [ameli.fr](https://www.ameli.fr) that your doctor is registered.`,
    },
  },
]

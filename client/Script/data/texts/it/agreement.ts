/*
 * Holds the Italian terms of use as two entries, a title and one long text. The long text is put
 * together by sections from an introduction and an object that maps each heading to its list of
 * paragraphs. Headings and paragraphs are thus kept as data, and sections alone decides how they
 * are laid out. The text contains no placeholders, so it reads the same for each player.
 */
import { sections, type Texts } from '../Texts';

/**
 * The order of the headings is the order in which the object yields them. JavaScript keeps string
 * keys as written, but moves keys that look like whole numbers to the front, so a heading such as
 * '2' would jump ahead of 'Il gioco'. A heading can occur only once, since it is a key; further
 * paragraphs belong in its existing list. Acquisti stands without quotes merely because it is a
 * valid identifier. Paragraphs with an apostrophe are in double quotes, so the apostrophe does not
 * end the string. The wording describes program behaviour, such as account deletion in the
 * settings and odds shown beside each chest, and has to change along with it.
 */
export const agreement: Texts = {
  loginTipsUI_title: "Condizioni d'uso",
  loginTipsUI_txt: sections(
    'Ti diamo il benvenuto in Corvane Strike. Queste condizioni sono un contratto tra te e il gestore del server su cui giochi («noi»). Dicono che cosa puoi aspettarti da noi, che cosa ci aspettiamo da te e che cosa succede ai tuoi dati. Leggile prima di giocare. Spuntando la casella nella schermata di accesso le accetti.',
    {
      'Il gioco': [
        'Corvane Strike è un gioco online. Ti servono un dispositivo in grado di eseguirlo e una connessione a internet. Quanto il tuo operatore ti addebita per la connessione è a tuo carico.',
        'Ti concediamo un diritto personale di giocare. È gratuito, non è esclusivo, non puoi cederlo ad altri e termina con questo contratto.',
        'Continuiamo a lavorare al gioco. Livelli, aerei, equipaggiamento, prezzi e ricompense possono cambiare, e alcune funzioni possono aggiungersi o sparire. Facciamo in modo che questi cambiamenti siano equi per tutti i giocatori.',
        'Di tanto in tanto i server hanno bisogno di manutenzione. Quando possiamo, la annunciamo prima nel gioco.',
      ],
      'Il tuo account': [
        "Puoi giocare come ospite. L'account ospite è conservato solo sul tuo dispositivo: se elimini il gioco o i suoi dati, o perdi il dispositivo, nessuno può recuperarlo.",
        'Per mettere al sicuro i tuoi progressi, collega il tuo account nelle impostazioni. Da quel momento accedi con il tuo numero di telefono e una password.',
        "Tieni la password per te e scegline una che non usi altrove. Ciò che viene fatto con il tuo account vale come fatto da te, a meno che tu non ci avvisi in tempo che qualcun altro se n'è impossessato.",
        'Un account appartiene a una sola persona. Non puoi venderlo, comprarlo, affittarlo o regalarlo.',
      ],
      'Giocatori minorenni': [
        "Se dove vivi non sei ancora maggiorenne, chiedi ai tuoi genitori o tutori di leggere questo contratto insieme a te. Puoi giocare solo se sono d'accordo.",
        'Ogni acquisto da parte di minori richiede il consenso di un genitore o tutore. I genitori possono disattivare o proteggere gli acquisti nelle impostazioni del dispositivo.',
        "Fai delle pause. Un aereo che aspetta nell'hangar non perde nulla.",
      ],
      'Gioco leale': [
        "Gioca al gioco così com'è. Non sono ammessi programmi che giocano al posto tuo, che modificano o accelerano il gioco, o che leggono o alterano ciò che invia.",
        'Se trovi un difetto che ti dà un vantaggio, segnalacelo e non usarlo. Siamo grati per ogni segnalazione.',
        'Il tuo nome è visibile agli altri nelle classifiche. Non deve offendere o minacciare nessuno, violare la legge, né far credere che tu sia qualcun altro o uno di noi.',
        "Se violi queste regole possiamo avvertirti, toglierti ciò che hai ottenuto slealmente, cambiare il tuo nome o bloccare il tuo account per un certo periodo. Nei casi gravi, o se succede di nuovo, possiamo chiudere l'account definitivamente. Ti diciamo il motivo, e puoi chiederci di riesaminare la decisione.",
      ],
      'Oro, diamanti e altri beni': [
        'Oro, diamanti, aerei, equipaggiamento, frammenti e tutti gli altri beni esistono solo nel gioco. Hai il diritto di usarli lì. Non sono denaro, e in cambio non paghiamo nulla.',
        'I beni non possono essere trasferiti ad altri account o server, né scambiati fuori dal gioco.',
        'Le casse contengono beni estratti a sorte. Le probabilità di ogni cassa sono indicate accanto a essa prima che tu la apra. Alcune casse garantiscono una certa qualità dopo un dato numero di estrazioni; anche quel numero è indicato.',
      ],
      Acquisti: [
        "Alcuni beni si possono comprare con denaro reale. Il prezzo completo è indicato prima della conferma. L'acquisto in sé è gestito dal negozio o dal servizio di pagamento che scegli, secondo le sue condizioni.",
        "I beni che hai pagato vengono consegnati subito. Se qualcosa che hai pagato non arriva, riavvia il gioco con una connessione funzionante. Se manca ancora, inviaci il numero dell'ordine e sistemeremo la cosa.",
        'Se la legge ti dà il diritto di recedere da un acquisto, lo conservi. Chiedendo la consegna immediata puoi perdere questo diritto non appena i beni sono arrivati; te lo segnaliamo quando è il caso.',
        'Non inviare mai a nessuno i dati della tua carta per e-mail o nel gioco. Noi non li chiediamo per queste vie.',
      ],
      'Video e pubblicità': [
        'Alcune ricompense si ottengono guardando un video. Non sei mai obbligato a guardarne uno.',
        'Di ciò che i video mostrano rispondono gli inserzionisti. Se un video ti disturba o ti sembra illegale, faccelo sapere.',
      ],
      'I tuoi dati': [
        'Per far funzionare il gioco trattiamo: il numero del tuo account, il tuo nome nel gioco, i tuoi progressi, ciò che possiedi nel gioco, le tue impostazioni, la lingua e il tipo del tuo dispositivo e un identificativo del dispositivo.',
        'Se ti registri, conserviamo anche il tuo numero di telefono e una forma protetta della tua password, dalla quale la password stessa non può essere letta.',
        "Se compri qualcosa, conserviamo il numero dell'ordine e ciò che è stato comprato. Non conserviamo i dati della tua carta.",
        'Registriamo i primi passi dei nuovi giocatori, per esempio se hanno raggiunto la prima battaglia, per scoprire dove il gioco è difficile da capire.',
        'Sul tuo dispositivo il gioco conserva le tue impostazioni e un salvataggio protetto e, nel browser, anche un cookie con cui il server ti riconosce come ospite. Tutto sparisce quando elimini il gioco o i suoi dati.',
        'Usiamo questi dati per far funzionare il gioco, per aiutarti, per impedire gli imbrogli e per adempiere ai nostri obblighi di legge. Non li vendiamo. Altri ricevono solo ciò che serve per il loro compito, per esempio il negozio in cui compri.',
        'Conserviamo i tuoi dati finché esiste il tuo account. Dopo li cancelliamo, salvo ciò che la legge ci impone di conservare, come i documenti degli acquisti.',
      ],
      'I tuoi diritti': [
        'Puoi chiederci quali tuoi dati abbiamo, farli correggere, riceverne una copia o opporti al loro uso.',
        'Puoi far eliminare il tuo account in qualsiasi momento nelle impostazioni. Tutti i progressi e tutti i beni vanno allora persi per sempre, compresi quelli che hai pagato.',
        "Puoi anche presentare un reclamo all'autorità per la protezione dei dati del luogo in cui vivi.",
      ],
      'Diritti sul gioco': [
        "Il gioco, le sue immagini, i suoi suoni, i suoi testi e i suoi programmi sono protetti dal diritto d'autore. Questo contratto non ti trasferisce nessuno di questi diritti.",
        'Puoi mostrare il gioco quanto vuoi: registra i tuoi voli, trasmettili in streaming e condividili, purché tu non faccia credere che te lo abbiamo chiesto noi.',
      ],
      'Se qualcosa va storto': [
        'Facciamo del nostro meglio perché il gioco funzioni senza difetti, ma non possiamo promettere che sia sempre disponibile o privo di errori.',
        'Rispondiamo pienamente dei danni che causiamo con dolo o colpa grave, dei danni alla vita, al corpo e alla salute, e ovunque la legge non ammetta un limite. Negli altri casi rispondiamo solo degli obblighi senza i quali il contratto non avrebbe senso, e solo dei danni prevedibili.',
        'Alcune persone hanno crisi epilettiche quando vedono luci lampeggianti. Se ti è mai capitato, chiedi a un medico prima di giocare, e smetti subito se non ti senti bene.',
      ],
      'Modifiche e fine': [
        "Se dobbiamo modificare questo contratto, ti mostriamo il nuovo testo nel gioco prima che entri in vigore. Se non sei d'accordo, puoi porre fine al contratto eliminando il tuo account.",
        'Puoi porre fine a questo contratto in qualsiasi momento, senza indicare un motivo. Noi possiamo farlo con un preavviso di trenta giorni, per esempio quando il gioco chiude. Fino ad allora puoi usare ciò che possiedi nel gioco.',
        'Se una parte di questo contratto risulta non valida, il resto rimane in vigore. Si applica la legge del paese in cui abbiamo sede; si applicano anche le norme che ti tutelano come consumatore nel luogo in cui vivi.',
      ],
      'Parla con noi': [
        'Domande, reclami e idee sono benvenuti. Trovi il nostro indirizzo dove hai preso il gioco. Aggiungi il numero che sta sotto il tuo nome nelle impostazioni, così possiamo trovare il tuo account.',
        'Cieli sereni, pilota.',
      ],
    },
  ),
};

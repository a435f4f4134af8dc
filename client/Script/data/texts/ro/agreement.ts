/*
 * Holds the Romanian terms of use as two texts: the title and the full agreement. The agreement is
 * written as an opening paragraph plus an object that maps each heading to its list of paragraphs,
 * and sections turns the two into the single text stored under loginTipsUI_txt. That happens once,
 * when the module is loaded, so the value is fixed from then on. The wording contains no
 * placeholders or colour tags, so nothing in it follows the game's data.
 */
import { sections, type Texts } from '../Texts';

/**
 * The headings are object keys, so their order here is the order in which sections can read them:
 * JavaScript keeps string keys as written, but would move a heading made only of digits to the
 * front. Two sections can't share a heading. The 13 headings and their 44 paragraphs match the
 * Turkish agreement one for one, so a paragraph added, dropped or moved here should change there
 * too. Limits are spelled out in words, such as the notice of thirty days ("treizeci de zile"),
 * and have to be edited by hand in each language.
 */
export const agreement: Texts = {
  loginTipsUI_title: 'Termeni de utilizare',
  loginTipsUI_txt: sections(
    'Bun venit în Corvane Strike. Acești termeni sunt un acord între tine și operatorul serverului pe care joci („noi”). Aici afli la ce te poți aștepta de la noi, ce așteptăm noi de la tine și ce se întâmplă cu datele tale. Te rugăm să îi citești înainte de a juca. Bifând căsuța din ecranul de intrare, îi accepți.',
    {
      Jocul: [
        'Corvane Strike este un joc online. Ai nevoie de un dispozitiv care îl poate rula și de o conexiune la internet. Costul cerut de furnizorul tău pentru această conexiune îl suporți tu.',
        'Îți acordăm un drept personal de a juca. Este gratuit, nu este exclusiv, nu îl poți transmite altcuiva și încetează odată cu acest acord.',
        'Lucrăm în continuare la joc. Nivelurile, avioanele, echipamentul, prețurile și recompensele se pot schimba, iar unele funcții pot apărea sau dispărea. Avem grijă ca aceste schimbări să fie corecte față de toți jucătorii.',
        'Din când în când, serverele au nevoie de mentenanță. Ori de câte ori putem, o anunțăm dinainte în joc.',
      ],
      'Contul tău': [
        'Poți juca în calitate de vizitator. Contul de vizitator este păstrat numai pe dispozitivul tău: dacă ștergi jocul sau datele lui ori pierzi dispozitivul, nimeni nu îl mai poate recupera.',
        'Ca să îți păstrezi progresul în siguranță, asociază-ți contul din setări. De atunci intri cu numărul tău de telefon și o parolă.',
        'Păstrează parola numai pentru tine și alege una pe care nu o folosești în altă parte. Ce se face cu contul tău se consideră făcut de tine, dacă nu ne anunți la timp că altcineva a pus mâna pe el.',
        'Un cont aparține unei singure persoane. Nu ai voie să îl vinzi, să îl cumperi, să îl închiriezi sau să îl dăruiești.',
      ],
      'Jucători minori': [
        'Dacă nu ești încă major acolo unde locuiești, roagă-ți părinții sau tutorii să citească acest acord împreună cu tine. Poți juca numai dacă ei sunt de acord.',
        'Fiecare achiziție făcută de un minor are nevoie de acordul unui părinte sau tutore. Părinții pot dezactiva sau proteja achizițiile din setările dispozitivului.',
        'Fă pauze. Un avion care așteaptă în hangar nu pierde nimic.',
      ],
      'Joc corect': [
        'Joacă jocul așa cum este. Nu sunt permise programele care joacă în locul tău, care modifică sau accelerează jocul ori care citesc sau schimbă ceea ce trimite el.',
        'Dacă găsești o eroare care îți dă un avantaj, anunță-ne și nu o folosi. Suntem recunoscători pentru fiecare semnalare.',
        'Numele tău este văzut de ceilalți în clasamente. Acesta nu trebuie să insulte sau să amenințe pe cineva, să încalce legea ori să lase impresia că ești altcineva sau unul dintre noi.',
        'Dacă încalci aceste reguli, te putem avertiza, putem lua înapoi ce ai câștigat necinstit, îți putem schimba numele sau îți putem bloca contul pentru o vreme. În cazuri grave sau dacă se repetă, putem închide contul definitiv. Îți spunem de ce și ne poți cere să reanalizăm decizia.',
      ],
      'Aur, diamante și alte bunuri': [
        'Aurul, diamantele, avioanele, echipamentul, fragmentele și toate celelalte bunuri există numai în joc. Ai dreptul să le folosești acolo. Ele nu sunt bani și nu plătim nimic în schimbul lor.',
        'Bunurile nu pot fi transferate pe alte conturi sau servere și nu pot fi comercializate în afara jocului.',
        'Cutiile conțin bunuri trase la sorți. Șansele fiecărei cutii sunt afișate lângă ea înainte să o deschizi. Unele cutii garantează o anumită calitate după un număr de extrageri; și acest număr este afișat.',
      ],
      Achiziții: [
        'Unele bunuri pot fi cumpărate cu bani reali. Prețul întreg este afișat înainte să confirmi. Achiziția în sine este gestionată de magazinul sau serviciul de plată pe care îl alegi, după propriile lui condiții.',
        'Bunurile plătite sunt livrate imediat. Dacă ceva ce ai plătit nu ajunge, repornește jocul cu o conexiune funcțională. Dacă tot lipsește, trimite-ne numărul comenzii și vom îndrepta lucrurile.',
        'Acolo unde legea îți dă dreptul să te retragi dintr-o achiziție, îl păstrezi. Cerând livrarea imediată, poți pierde acest drept de îndată ce bunurile au ajuns; îți atragem atenția când este cazul.',
        'Nu trimite nimănui datele cardului tău prin e-mail sau în joc. Noi nu le cerem acolo.',
      ],
      'Videoclipuri și publicitate': [
        'Unele recompense le poți obține uitându-te la un videoclip. Nu ești niciodată obligat să te uiți la vreunul.',
        'De conținutul videoclipurilor răspund cei care își fac publicitate prin ele. Dacă un videoclip te deranjează sau pare ilegal, te rugăm să ne anunți.',
      ],
      'Datele tale': [
        'Ca să funcționeze jocul, prelucrăm: numărul contului tău, numele tău din joc, progresul tău, ce deții în joc, setările tale, limba și tipul dispozitivului tău și un identificator al dispozitivului.',
        'Dacă te înregistrezi, păstrăm și numărul tău de telefon, precum și o formă protejată a parolei, din care parola însăși nu poate fi citită.',
        'Dacă cumperi ceva, păstrăm numărul comenzii și ce s-a cumpărat. Nu păstrăm datele cardului tău.',
        'Înregistrăm primii pași ai jucătorilor noi, de exemplu dacă au ajuns la prima luptă, ca să aflăm unde este jocul greu de înțeles.',
        'Pe dispozitivul tău, jocul păstrează setările tale și o salvare protejată, iar în browser și un cookie după care serverul te recunoaște ca vizitator. Toate dispar când ștergi jocul sau datele lui.',
        'Folosim aceste date ca să funcționeze jocul, ca să te ajutăm, ca să oprim trișatul și ca să ne îndeplinim obligațiile legale. Nu le vindem. Alții primesc numai ce le trebuie pentru sarcina lor, de exemplu magazinul din care cumperi.',
        'Păstrăm datele tale cât timp există contul tău. După aceea le ștergem, în afară de ce ne obligă legea să păstrăm, cum ar fi evidența achizițiilor.',
      ],
      'Drepturile tale': [
        'Ne poți întreba ce date avem despre tine, poți cere corectarea lor, poți primi o copie a lor sau te poți opune folosirii lor.',
        'Poți cere oricând ștergerea contului din setări. Tot progresul și toate bunurile se pierd atunci definitiv, inclusiv cele pe care le-ai plătit.',
        'Poți depune și o plângere la autoritatea pentru protecția datelor din locul în care trăiești.',
      ],
      'Drepturi asupra jocului': [
        'Jocul, imaginile, sunetele, textele și programele lui sunt protejate de dreptul de autor. Acest acord nu îți transferă niciunul dintre aceste drepturi.',
        'Poți arăta jocul oricui: înregistrează-ți zborurile, transmite-le în direct și distribuie-le, atâta timp cât nu lași impresia că ți-am cerut-o noi.',
      ],
      'Dacă ceva nu merge': [
        'Facem tot posibilul ca jocul să funcționeze fără defecțiuni, dar nu putem promite că va fi mereu disponibil sau lipsit de erori.',
        'Răspundem pe deplin pentru daunele pe care le provocăm cu intenție sau din culpă gravă, pentru vătămarea vieții, a corpului și a sănătății și oriunde legea nu permite o limitare. În rest, răspundem numai pentru obligațiile fără de care acordul nu ar avea sens și numai pentru daunele previzibile.',
        'Unii oameni au convulsii când văd lumini intermitente. Dacă ți s-a întâmplat vreodată, întreabă un medic înainte de a juca și oprește-te imediat dacă te simți rău.',
      ],
      'Modificări și încetare': [
        'Dacă trebuie să modificăm acest acord, îți arătăm textul nou în joc înainte să intre în vigoare. Dacă nu ești de acord, poți pune capăt acordului ștergându-ți contul.',
        'Poți pune capăt acestui acord oricând, fără să dai un motiv. Noi îi putem pune capăt cu un preaviz de treizeci de zile, de exemplu când jocul se încheie. Până atunci poți folosi ce deții în joc.',
        'Dacă o parte a acestui acord se dovedește nevalabilă, restul rămâne în vigoare. Se aplică legea țării în care avem sediul; se aplică și regulile care te protejează în calitate de consumator acolo unde trăiești.',
      ],
      'Vorbește cu noi': [
        'Întrebările, plângerile și ideile sunt binevenite. Găsești adresa noastră acolo de unde ai luat jocul. Te rugăm să adaugi numărul care apare sub numele tău în setări, ca să îți putem găsi contul.',
        'Cer senin, pilotule.',
      ],
    },
  ),
};

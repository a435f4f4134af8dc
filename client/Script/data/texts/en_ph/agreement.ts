/*
 * Supplies the user agreement that a player accepts by ticking the box on the login screen,
 * written in Filipino mixed with English game terms. A title and a body make up the whole export.
 * The body is built by sections from an introduction and an object that maps each heading to its
 * list of paragraphs, so the wording stays apart from the layout. The finished value sits under a
 * single key and is merged with the other en_ph groups.
 */
import { sections, type Texts } from '../Texts';

/**
 * Headings are object keys, and JavaScript keeps string keys in the order written, so the
 * agreement reads from top to bottom as it stands here. A heading that is a bare whole number,
 * such as '1', would jump to the front. The thirteen headings and their paragraph counts match the
 * Spanish agreement one for one, so change both together. Many sentences describe what the game
 * does: box chances shown before opening, account deletion in the settings, no card details
 * stored, thirty days' notice before the operator ends the agreement. Changing such behaviour
 * means changing the text as well.
 */
export const agreement: Texts = {
  loginTipsUI_title: 'User Agreement',
  loginTipsUI_txt: sections(
    'Maligayang pagdating sa Corvane Strike. Ang kasunduang ito ay sa pagitan mo at ng operator ng game server kung saan ka naglalaro (“kami”). Nakasaad dito kung ano ang maaasahan mo sa amin, ano ang inaasahan namin sa iyo, at ano ang nangyayari sa data mo. Pakibasa ito bago ka maglaro. Sa pag-check ng box sa login screen, tinatanggap mo ang kasunduang ito.',
    {
      'Ang Game': [
        'Ang Corvane Strike ay isang online game. Kailangan mo ng device na kayang magpatakbo nito at ng internet connection. Ikaw ang magbabayad sa anumang sinisingil ng provider mo para sa connection na iyon.',
        'Binibigyan ka namin ng personal na karapatang laruin ang game. Libre ito, hindi eksklusibo, hindi mo maipapasa sa iba, at nagtatapos kasabay ng kasunduang ito.',
        'Patuloy naming pinapaganda ang game. Maaaring magbago ang levels, planes, equipment, presyo at rewards, at maaaring may madagdag o mawalang features. Sinisiguro naming patas sa lahat ng player ang mga pagbabagong ito.',
        "Paminsan-minsan, kailangan ng maintenance ng mga server. Hangga't maaari, inaanunsyo namin ito sa game bago mangyari.",
      ],
      'Ang Account Mo': [
        'Puwede kang maglaro bilang guest. Nasa device mo lang ang guest account mo: kapag binura mo ang game o ang data nito, o nawala ang device, walang makakapagbalik ng guest account.',
        'Para ligtas ang progress mo, i-link ang account mo sa settings. Pagkatapos nito, magla-log in ka gamit ang phone number mo at isang password.',
        'Huwag ipaalam sa iba ang password mo, at pumili ng password na hindi mo ginagamit sa ibang lugar. Ang anumang gawin gamit ang account mo ay ituturing na ginawa mo, maliban kung ipaalam mo sa amin sa tamang oras na may ibang taong nakakuha nito.',
        'Isang tao lang ang may-ari ng isang account. Hindi mo ito puwedeng ibenta, bilhin, paupahan o ipamigay.',
      ],
      'Mga Batang Player': [
        'Kung wala ka pa sa hustong gulang ayon sa batas sa lugar mo, hilingin sa magulang o guardian mo na basahin ang kasunduang ito kasama mo. Makakapaglaro ka lang kung pumapayag sila.',
        'Kailangan ng pahintulot ng magulang o guardian ang bawat pagbili ng menor de edad. Puwedeng patayin o protektahan ng mga magulang ang purchases sa settings ng device.',
        'Magpahinga rin. Walang nawawala sa plane na naghihintay sa hangar.',
      ],
      'Patas na Laro': [
        'Laruin ang game kung ano ito. Bawal ang mga program na naglalaro para sa iyo, nagbabago sa game, bumabasa o nagbabago sa ipinapadala nito, o nagpapabilis dito.',
        'Kung may makita kang mali na nagbibigay sa iyo ng lamang, sabihin sa amin at huwag itong gamitin. Nagpapasalamat kami sa bawat report.',
        'Nakikita ng iba ang pangalan mo sa leaderboards. Hindi ito dapat mang-insulto o magbanta kaninuman, lumabag sa batas, o magpanggap na ikaw ay ibang tao o isa sa amin.',
        'Kung lalabag ka sa mga patakarang ito, maaari ka naming bigyan ng babala, bawiin ang nakuha sa pandaraya, palitan ang pangalan mo, o i-block ang account mo nang pansamantala. Sa mabibigat na kaso, o kung maulit ito, maaari naming isara ang account nang tuluyan. Sasabihin namin sa iyo ang dahilan, at puwede mong hilingin na suriin namin ulit ang desisyon.',
      ],
      'Gold, Diamonds at Iba Pang Gamit': [
        'Ang gold, diamonds, planes, equipment, shards at lahat ng iba pang gamit ay nasa game lamang. May karapatan kang gamitin ang mga ito roon. Hindi pera ang mga ito, at wala kaming ibinabayad na kapalit.',
        'Hindi maililipat ang mga gamit sa ibang account o server, at hindi puwedeng ipagpalit o ibenta ang mga ito sa labas ng game.',
        'Random ang mga gamit na lumalabas sa mga box. Ipinapakita ang chances ng bawat box sa tabi nito bago mo ito buksan. May mga box na gumagarantiya ng partikular na quality pagkatapos ng ilang draw; ipinapakita rin ang bilang na iyon.',
      ],
      'Mga Pagbili': [
        'May mga gamit na mabibili ng totoong pera. Ipinapakita ang buong presyo bago ka mag-confirm. Ang mismong pagbili ay pinoproseso ng store o payment service na pipiliin mo, ayon sa sarili nitong mga patakaran.',
        'Ibinibigay agad ang mga gamit na binayaran mo. Kung may binayaran kang hindi dumating, i-restart ang game nang may maayos na connection. Kung wala pa rin, ipadala sa amin ang order number at aayusin namin ito.',
        'Kung binibigyan ka ng batas ng karapatang umatras sa isang pagbili, nananatili ito sa iyo. Kapag hiniling mong ibigay agad ang gamit, maaaring mawala ang karapatang iyon sa sandaling dumating ito; ipinapaalam namin ito kung saan ito nalalapat.',
        'Huwag kailanman ipadala kaninuman ang detalye ng card mo sa email o sa game. Hindi namin hinihingi ang mga iyon doon.',
      ],
      'Mga Video at Advertising': [
        'May mga reward na makukuha sa panonood ng video. Hindi ka kailanman obligadong manood.',
        'Responsibilidad ng mga advertiser ang ipinapakita ng mga video. Kung nakakabahala ang isang video o mukhang labag sa batas, ipaalam sa amin.',
      ],
      'Ang Data Mo': [
        'Para mapatakbo ang game, pinoproseso namin ang: number ng account mo, pangalan mo sa game, progress mo, mga pag-aari mo sa game, settings mo, wika at uri ng device mo, at isang identifier ng device.',
        'Kung magre-register ka, iniimbak din namin ang phone number mo at isang protektadong anyo ng password mo kung saan hindi mababasa ang mismong password.',
        'Kung may bibilhin ka, iniimbak namin ang order number at kung ano ang binili. Hindi namin iniimbak ang detalye ng card mo.',
        'Inirerekord namin ang mga unang hakbang ng mga bagong player, gaya ng kung naabot ang unang laban, para malaman kung saan mahirap intindihin ang game.',
        'Sa device mo, nag-iimbak ang game ng settings mo at ng isang protektadong save, at sa browser, pati ng isang cookie para makilala ka ng server bilang guest. Nawawala ang lahat ng ito kapag binura mo ang game o ang data nito.',
        'Ginagamit namin ang data na ito para patakbuhin ang game, tulungan ka, pigilan ang pandaraya at tuparin ang mga tungkulin namin sa batas. Hindi namin ito ibinebenta. Ang kailangan lang para sa gawain nila ang natatanggap ng iba, halimbawa ang store kung saan ka bumibili.',
        "Iniimbak namin ang data mo hangga't may account ka. Pagkatapos noon, binubura namin ito, maliban sa ipinag-uutos ng batas na panatilihin, gaya ng mga rekord ng pagbili.",
      ],
      'Mga Karapatan Mo': [
        'Puwede mong itanong kung anong data tungkol sa iyo ang hawak namin, ipatama ito, humingi ng kopya nito, o tumutol sa paggamit nito.',
        'Puwede mong ipabura ang account mo anumang oras sa settings. Mawawala na nang tuluyan ang lahat ng progress at gamit, pati ang mga binayaran mo.',
        'Puwede ka ring magreklamo sa awtoridad sa data protection sa lugar kung saan ka nakatira.',
      ],
      'Mga Karapatan sa Game': [
        'Protektado ng copyright ang game, ang mga larawan, tunog, text at program nito. Hindi inililipat sa iyo ng kasunduang ito ang alinman sa mga karapatang ito.',
        'Malaya kang ipakita ang game: i-record ang mga lipad mo, i-stream at i-share, basta huwag mong ipahiwatig na kami ang humiling nito.',
      ],
      'Kung May Magkaproblema': [
        'Ginagawa namin ang lahat para tumakbo nang maayos ang game, pero hindi namin maipapangakong lagi itong available o walang mali.',
        'Buo ang pananagutan namin sa pinsalang sinadya namin o dulot ng matinding kapabayaan, sa pinsala sa buhay, katawan at kalusugan, at saanman hindi pinapayagan ng batas ang limitasyon. Sa iba pang kaso, may pananagutan lang kami sa mga tungkuling kailangan para magkaroon ng saysay ang kasunduan, at para lamang sa pinsalang inaasahang maaaring mangyari.',
        'May mga taong inaatake ng seizure kapag nakakakita ng kumukurap na ilaw. Kung nangyari na ito sa iyo, magtanong muna sa doktor bago maglaro, at tumigil agad kung sumama ang pakiramdam mo.',
      ],
      'Mga Pagbabago at Pagtatapos': [
        'Kung kailangan naming baguhin ang kasunduang ito, ipapakita namin sa game ang bagong text bago ito magkabisa. Kung hindi ka sang-ayon, puwede mong tapusin ang kasunduan sa pagbura ng account mo.',
        'Puwede mong tapusin ang kasunduang ito anumang oras nang walang ibinibigay na dahilan. Puwede namin itong tapusin nang may abisong tatlumpung araw, halimbawa kapag magsasara na ang game. Hanggang doon, magagamit mo ang mga pag-aari mo sa game.',
        'Kung lumabas na walang bisa ang isang bahagi ng kasunduang ito, may bisa pa rin ang natitira. Ang batas ng bansa kung saan kami nakabase ang masusunod; nalalapat din ang mga patakarang nagpoprotekta sa iyo bilang consumer sa lugar kung saan ka nakatira.',
      ],
      'Kausapin Kami': [
        'Bukas kami sa mga tanong, reklamo at ideya. Makikita ang address namin kung saan mo nakuha ang game. Pakilagay ang number na nasa ilalim ng pangalan mo sa settings para mahanap namin ang account mo.',
        'Maaliwalas na langit sa iyo, piloto.',
      ],
    },
  ),
};

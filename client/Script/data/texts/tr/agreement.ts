/*
 * Holds the Turkish terms of use: a title and the agreement itself, which sections builds from an
 * opening paragraph and an object of headings with their paragraphs. The result is one finished
 * string under loginTipsUI_txt, made when the module is loaded. The text describes how the game
 * behaves, including what a guest account keeps, which data is stored and how an account is
 * deleted. A change to that behaviour has to be carried into this wording and into each other
 * language.
 */
import { sections, type Texts } from '../Texts';

/**
 * The opening paragraph is in double quotes because it contains an apostrophe, which Turkish puts
 * between a name and its ending; the other strings get by with single quotes. Headings of one
 * word, such as Oyun or Verilerin, can stand as bare keys, while those with spaces need quotes.
 * Each heading always takes a list, and each string in it is one paragraph, so a paragraph is
 * split by adding a string and not by putting a break inside one. The notice period is written out
 * as "otuz gün" and has to agree with the thirty days of the Romanian text.
 */
export const agreement: Texts = {
  loginTipsUI_title: 'Kullanıcı Sözleşmesi',
  loginTipsUI_txt: sections(
    "Corvane Strike'a hoş geldin. Bu sözleşme, seninle oynadığın oyun sunucusunun işletmecisi (“biz”) arasındadır. Bizden ne bekleyebileceğini, bizim senden ne beklediğimizi ve verilerine ne olduğunu anlatır. Lütfen oynamadan önce oku. Giriş ekranındaki kutuyu işaretleyerek sözleşmeyi kabul etmiş olursun.",
    {
      Oyun: [
        'Corvane Strike çevrim içi bir oyundur. Oyunu çalıştırabilen bir cihaza ve internet bağlantısına ihtiyacın vardır. Bağlantı için hizmet sağlayıcının aldığı ücreti sen ödersin.',
        'Sana oyunu oynaman için kişisel bir hak veriyoruz. Bu hak ücretsizdir, münhasır değildir, başkasına devredilemez ve bu sözleşmeyle birlikte sona erer.',
        'Oyun üzerinde çalışmaya devam ediyoruz. Bölümler, uçaklar, ekipman, fiyatlar ve ödüller değişebilir; özellikler eklenebilir veya kaldırılabilir. Bu değişikliklerin tüm oyunculara karşı adil olmasına özen gösteririz.',
        'Sunucuların zaman zaman bakıma alınması gerekir. Mümkün olan her durumda bunu oyunda önceden duyururuz.',
      ],
      Hesabın: [
        'Misafir olarak oynayabilirsin. Misafir hesabın yalnızca cihazında saklanır: Oyunu veya verilerini silersen ya da cihazını kaybedersen misafir hesabını kimse geri getiremez.',
        'İlerlemeni güvenceye almak için hesabını ayarlardan bağla. Bundan sonra telefon numaran ve bir şifreyle giriş yaparsın.',
        'Şifreni kimseyle paylaşma ve başka hiçbir yerde kullanmadığın bir şifre seç. Hesabının başkasının eline geçtiğini bize zamanında bildirmediğin sürece, hesabınla yapılanlar senin tarafından yapılmış sayılır.',
        'Bir hesap tek bir kişiye aittir. Hesabı satamaz, satın alamaz, kiralayamaz veya başkasına veremezsin.',
      ],
      'Genç Oyuncular': [
        'Yaşadığın yerde henüz reşit değilsen annenden, babandan veya vasinden bu sözleşmeyi seninle birlikte okumasını iste. Yalnızca onlar izin verirse oynayabilirsin.',
        'Reşit olmayanların yaptığı her satın alma için ebeveynin veya vasinin onayı gerekir. Ebeveynler, satın alma işlemlerini cihazın ayarlarından kapatabilir veya koruma altına alabilir.',
        'Ara ver. Hangarda bekleyen uçak hiçbir şey kaybetmez.',
      ],
      'Adil Oyun': [
        'Oyunu olduğu gibi oyna. Senin yerine oynayan, oyunu değiştiren, gönderdiği verileri okuyan veya değiştiren ya da oyunu hızlandıran programlar yasaktır.',
        'Sana avantaj sağlayan bir hata bulursan bize bildir ve o hatadan yararlanma. Her bildirim için minnettarız.',
        'Adını başkaları sıralamalarda görür. Adın hakaret veya tehdit içeremez, yasalara aykırı olamaz ve başka biri ya da bizden biri olduğun izlenimini veremez.',
        'Bu kuralları çiğnersen seni uyarabilir, haksız kazanılanları geri alabilir, adını değiştirebilir veya hesabını bir süreliğine engelleyebiliriz. Ağır durumlarda veya ihlal tekrarlanırsa hesabı tamamen kapatabiliriz. Nedenini sana söyleriz; sen de kararı yeniden incelememizi isteyebilirsin.',
      ],
      'Altın, Elmas ve Diğer Varlıklar': [
        'Altın, elmas, uçaklar, ekipman, parçalar ve diğer tüm varlıklar yalnızca oyunda vardır. Onları oyunda kullanma hakkına sahipsin. Bunlar para değildir ve karşılığında hiçbir ödeme yapmayız.',
        'Varlıklar başka hesaplara veya sunuculara aktarılamaz ve oyun dışında alınıp satılamaz.',
        'Kutuların içindekiler şansa göre belirlenir. Her kutunun olasılıkları, sen kutuyu açmadan önce yanında gösterilir. Bazı kutular belirli sayıda açılıştan sonra belirli bir kaliteyi garanti eder; bu sayı da gösterilir.',
      ],
      'Satın Alma': [
        'Bazı varlıklar gerçek parayla satın alınabilir. Onaylamadan önce toplam fiyat gösterilir. Satın alma işlemini, seçtiğin mağaza veya ödeme hizmeti kendi koşullarına göre yürütür.',
        'Parasını ödediğin varlıklar hemen teslim edilir. Ödediğin bir şey gelmezse oyunu çalışan bir bağlantıyla yeniden başlat. Hâlâ eksikse bize sipariş numarasını gönder, sorunu çözelim.',
        'Yasaların sana satın almadan cayma hakkı tanıdığı yerlerde bu hakkın saklıdır. Hemen teslim edilmesini istersen, varlıklar ulaştığı anda bu hakkı kaybedebilirsin; geçerli olduğu yerde bunu belirtiriz.',
        'Kart bilgilerini e-postayla veya oyun içinde hiç kimseye gönderme. Onları bu yollarla istemeyiz.',
      ],
      'Videolar ve Reklamlar': [
        'Bazı ödüller video izleyerek alınabilir. Hiçbir zaman izlemek zorunda değilsin.',
        'Videoların içeriğinden reklam verenler sorumludur. Bir video seni rahatsız ederse veya yasalara aykırı görünürse lütfen bize bildir.',
      ],
      Verilerin: [
        'Oyunu çalıştırmak için şunları işleriz: hesap numaran, oyundaki adın, ilerlemen, oyunda sahip oldukların, ayarların, cihazının dili ve türü ile cihazın bir tanımlayıcısı.',
        'Kaydolursan telefon numaranı ve şifreni de saklarız; şifre, kendisi okunamayacak biçimde korunarak saklanır.',
        'Bir şey satın alırsan sipariş numarasını ve ne satın alındığını saklarız. Kart bilgilerini saklamayız.',
        'Oyunun nerede zor anlaşıldığını görmek için yeni oyuncuların ilk adımlarını, örneğin ilk savaşa ulaşılıp ulaşılmadığını kaydederiz.',
        'Oyun, cihazında ayarlarını ve korumalı bir kayıt dosyası, tarayıcıda ayrıca sunucunun seni misafir olarak tanımasını sağlayan bir çerez saklar. Oyunu veya verilerini sildiğinde hepsi yok olur.',
        'Bu verileri oyunu işletmek, sana yardım etmek, hileyi önlemek ve yasal yükümlülüklerimizi yerine getirmek için kullanırız. Verileri satmayız. Başkaları yalnızca görevleri için gerekeni alır; örneğin alışveriş yaptığın mağaza.',
        'Verilerini hesabın var olduğu sürece saklarız. Sonrasında, satın alma kayıtları gibi yasaların saklamamızı istedikleri dışında hepsini sileriz.',
      ],
      Hakların: [
        'Hakkında hangi verileri tuttuğumuzu sorabilir, bunların düzeltilmesini isteyebilir, bir kopyasını alabilir veya kullanılmalarına itiraz edebilirsin.',
        'Hesabını istediğin zaman ayarlardan sildirebilirsin. O zaman, parasını ödediklerin dahil tüm ilerlemen ve tüm varlıkların temelli kaybolur.',
        'Yaşadığın yerdeki veri koruma kurumuna şikâyette de bulunabilirsin.',
      ],
      'Oyunun Hakları': [
        'Oyun, görselleri, sesleri, metinleri ve programları telif hakkıyla korunur. Bu sözleşme bu hakların hiçbirini sana devretmez.',
        'Oyunu gönül rahatlığıyla gösterebilirsin: Bunu senden bizim istediğimiz izlenimini vermediğin sürece uçuşlarını kaydet, yayınla ve paylaş.',
      ],
      'Bir Şeyler Ters Giderse': [
        'Oyunun kusursuz çalışması için elimizden geleni yaparız, ancak her zaman erişilebilir veya hatasız olacağına söz veremeyiz.',
        'Kasten veya ağır ihmalle verdiğimiz zararlardan, yaşama, bedene ve sağlığa gelen zararlardan ve yasanın sınırlamaya izin vermediği her durumda tam olarak sorumluyuz. Bunların dışında yalnızca, yerine getirilmediğinde sözleşmenin anlamını yitireceği yükümlülüklerden ve yalnızca öngörülebilir zararlardan sorumluyuz.',
        'Bazı insanlar yanıp sönen ışıklar gördüğünde nöbet geçirir. Bu senin de başına geldiyse oynamadan önce bir doktora danış ve kendini kötü hissedersen hemen bırak.',
      ],
      'Değişiklikler ve Sona Erme': [
        'Bu sözleşmeyi değiştirmemiz gerekirse yeni metni yürürlüğe girmeden önce sana oyunda gösteririz. Kabul etmiyorsan hesabını silerek sözleşmeyi sona erdirebilirsin.',
        'Bu sözleşmeyi istediğin zaman, neden göstermeden sona erdirebilirsin. Biz de, örneğin oyun kapanacağı zaman, otuz gün önceden bildirerek sona erdirebiliriz. O zamana kadar oyunda sahip olduklarını kullanabilirsin.',
        'Bu sözleşmenin bir bölümü geçersiz çıkarsa kalanı geçerli olmaya devam eder. Merkezimizin bulunduğu ülkenin hukuku uygulanır; yaşadığın yerde seni tüketici olarak koruyan kurallar da geçerlidir.',
      ],
      'Bize Ulaş': [
        'Sorularını, şikâyetlerini ve fikirlerini bekliyoruz. Adresimizi oyunu indirdiğin yerde bulursun. Hesabını bulabilmemiz için lütfen ayarlarda adının altında yazan numarayı da ekle.',
        'Göklerin açık olsun, pilot.',
      ],
    },
  ),
};

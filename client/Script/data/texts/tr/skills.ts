/*
 * Gives the Turkish names and descriptions of skills, keyed by number, and passes them through
 * `skillTexts` to make the exported table. The first group belongs to planes, the second to skill
 * equipment. Placeholders in braces mark where a skill's own figures belong.
 */
import { skillTexts } from '../skillTexts';

/**
 * Each entry is a pair whose order matters: the name first, then the description. Turkish puts the
 * percent sign before the number, so `%{power}` with 50 reads `%50`. `{time}` counts seconds, and
 * `{num}` is used by 103 alone. Counts written as words, such as the ten hunters of 113 or the
 * eight guns of 5001, are fixed wording and don't follow a change of the skill's figures. The
 * equipment texts name no power.
 */
export const skills = skillTexts({
  // Planes.
  101: [
    'Koruma Ateşi',
    'Ek silahlar {time} saniye ateş eder. Her atış uçağın saldırısı üzerinden %{power} hasar verir.',
  ],
  102: [
    'Kıskaç',
    'İki ışın {time} saniye yakar. Her isabet uçağın saldırısı üzerinden %{power} hasar verir.',
  ],
  103: [
    'Deniz Salvosu',
    '{time} saniye boyunca denizden saniyede {num} füze yükselir. Her patlama uçağın saldırısı üzerinden %{power} hasar verir.',
  ],
  104: [
    'İğne Oyası',
    'İğneler {time} saniye boyunca her şeyi delip geçer. Her biri uçağın saldırısı üzerinden %{power} hasar verir.',
  ],
  107: [
    'Şok Dalgası',
    'Bir dalga önündeki göğü temizler ve uçağın saldırısı üzerinden %{power} hasar verir.',
  ],
  108: [
    'Sürek Avı',
    'Füzeler {time} saniye boyunca hedefini kendi arar. Her biri uçağın saldırısı üzerinden %{power} hasar verir.',
  ],
  109: ['Saha Onarımı', 'Canını anında %{power} yeniler.'],
  111: [
    'Gece Fırtınası',
    '{time} saniyelik bir mermi fırtınası. Her mermi uçağın saldırısı üzerinden %{power} hasar verir.',
  ],
  112: [
    'Uzun Işın',
    'Tek ışın {time} saniye yakar. Her isabet uçağın saldırısı üzerinden %{power} hasar verir.',
  ],
  113: ['Tasmasız', 'On avcı yolunu kendi bulur. Her biri uçağın saldırısı üzerinden %{power} hasar verir.'],
  114: [
    'Güneş Mızrağı',
    'Ağır bir ışın {time} saniye yakar. Her isabet uçağın saldırısı üzerinden %{power} hasar verir.',
  ],
  115: ['Arka Rüzgâr', 'Ana silahların {time} saniye boyunca %{power} hızla ateş eder.'],
  116: [
    'Açık Kanatlar',
    'İki ışın {time} saniye boyunca göğü süpürür. Her isabet uçağın saldırısı üzerinden %{power} hasar verir.',
  ],

  // Skill equipment.
  5001: ['İleri Karakol', 'Sekiz silah {time} saniye boyunca mevzisini korur.'],
  5002: ['Temiz Sayfa', 'Tek patlama ekrandaki her şeyi vurur.'],
  5003: ['Dolu Fırtınası', 'Dolu {time} saniye boyunca yukarı yağar.'],
  5004: ['Paratoner', 'Bir ışık {time} saniye boyunca önündeki her şeyi yakıp geçer.'],
  5005: ['Kurt Sürüsü', 'İki rampadan çıkan füzeler {time} saniye boyunca hedefini kendi arar.'],
  5006: ['Muson', '{time} saniyelik geniş bir mermi yağmuru.'],
  5007: ['Ateş Çemberi', 'Sekiz silah {time} saniye geride kalır, gelen her şeyi delip geçer.'],
  5008: ['Yıkım Güllesi', 'Ağır gülleler {time} saniye boyunca önündeki her şeyi ezip geçer.'],
});

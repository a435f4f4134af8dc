/*
 * Supplies the Portuguese name and description of the plane skills and of the skill equipment,
 * keyed by numeric id. skillTexts turns the pairs into texts when the module loads, and the
 * Portuguese table spreads the result in with its other sections. The ids match those of the Malay
 * and Polish lists, so a skill added to one list needs an entry under the same id in the others.
 */
import { skillTexts } from '../skillTexts';

/**
 * The damage shown is relative to the plane's attack: with power 120, a plane with an attack of
 * 500 deals 600 per hit by this wording. Skill 109 uses the same placeholder for healing, where 30
 * means 30% of the player's health, and 115 uses it for firing speed, where 100 would mean no
 * change. The placeholder names stay in English and in braces, because they are markers to be
 * filled and not words to translate. The ids have gaps, such as from 104 to 107, so an entry is
 * identified by its id and not by its position in the list.
 */
export const skills = skillTexts({
  // Planes.
  101: [
    'Fogo de Cobertura',
    'Canhões extras atiram por {time} segundos. Cada tiro causa dano igual a {power}% do ataque do avião.',
  ],
  102: [
    'Pinça',
    'Dois raios queimam por {time} segundos. Cada acerto causa dano igual a {power}% do ataque do avião.',
  ],
  103: [
    'Salva do Mar',
    '{num} mísseis por segundo sobem durante {time} segundos. Cada explosão causa dano igual a {power}% do ataque do avião.',
  ],
  104: [
    'Ponto Cruz',
    'Por {time} segundos, agulhas atravessam tudo. Cada uma causa dano igual a {power}% do ataque do avião.',
  ],
  107: ['Onda de Choque', 'Uma onda limpa o céu à frente e causa dano igual a {power}% do ataque do avião.'],
  108: [
    'Temporada de Caça',
    'Por {time} segundos, mísseis buscam os próprios alvos. Cada um causa dano igual a {power}% do ataque do avião.',
  ],
  109: ['Conserto em Voo', 'Recupera {power}% da sua vida na hora.'],
  111: [
    'Temporal Noturno',
    'Uma tempestade de balas por {time} segundos. Cada uma causa dano igual a {power}% do ataque do avião.',
  ],
  112: [
    'O Raio Longo',
    'Um raio queima por {time} segundos. Cada acerto causa dano igual a {power}% do ataque do avião.',
  ],
  113: [
    'Fora da Coleira',
    'Dez caçadores acham o caminho sozinhos. Cada um causa dano igual a {power}% do ataque do avião.',
  ],
  114: [
    'Lança Solar',
    'Um raio pesado queima por {time} segundos. Cada acerto causa dano igual a {power}% do ataque do avião.',
  ],
  115: [
    'Vento de Cauda',
    'Por {time} segundos, seus canhões principais atiram a {power}% da velocidade normal.',
  ],
  116: [
    'Asas Abertas',
    'Dois raios varrem o céu por {time} segundos. Cada acerto causa dano igual a {power}% do ataque do avião.',
  ],

  // Skill equipment.
  5001: ['Linha de Frente', 'Oito canhões mantêm a posição por {time} segundos.'],
  5002: ['Tábula Rasa', 'Uma só explosão atinge tudo o que está na tela.'],
  5003: ['Granizo', 'O granizo cai para cima por {time} segundos.'],
  5004: ['Para-raios', 'Por {time} segundo, uma luz queima tudo o que estiver à frente.'],
  5005: ['Alcateia', 'Por {time} segundos, dois lançadores disparam mísseis que buscam o alvo sozinhos.'],
  5006: ['Monção', 'Uma chuva larga de balas por {time} segundos.'],
  5007: ['Anel de Fogo', 'Oito canhões ficam para trás por {time} segundos e atravessam o que vier.'],
  5008: ['Bola de Demolição', 'Por {time} segundos, esferas pesadas passam por cima de tudo à frente.'],
});
